import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

/** Names of fields that an answer can do without, or that every entry of its lists can do without. */
export type PartialAnswers = readonly string[] | 'of any entry';

type Path = readonly (string | number)[];

/** Follows the path to the missing field. A list must be there, with at least one entry. */
function canDoWithout(allowed: PartialAnswers, data: unknown, path: Path): boolean {
  let holder = data;
  for (const step of path) {
    if (typeof holder !== 'object' || holder === null) return false;
    const isAllowed =
      allowed === 'of any entry'
        ? Array.isArray(holder) && holder.some((entry) => entry !== null)
        : allowed.includes(String(step));
    if (isAllowed) return true;
    holder = (holder as Record<string | number, unknown>)[step];
  }
  return false;
}

/** The server could not fill some fields, and the operation's `@partial` allows for that. */
export function isEnough(operation: ApolloLink.Operation, { data, errors }: ApolloLink.Result): boolean {
  const { partialAnswers } = operation.getContext();
  return (
    !!partialAnswers &&
    !!errors?.length &&
    errors.every(({ path = [] }) => canDoWithout(partialAnswers, data, path))
  );
}

/**
 * Returns the server's partial data where one missing field would cost a whole screen. The failure is still reported.
 */
export const partialLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((reply) => (isEnough(operation, reply) ? { ...reply, errors: undefined } : reply)),
  ),
);
