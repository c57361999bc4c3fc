import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

/** Names of fields that an answer can do without, or what every entry of its lists can. */
export type PartialAnswers = readonly string[] | 'of any entry';

type Path = readonly (string | number)[];

/** Follows the path to what is missing. A list must be there, with an entry that is. */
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

/** The server could not fill some fields, and the operation says (`@partial`) that it serves without them. */
export function isEnough(operation: ApolloLink.Operation, { data, errors }: ApolloLink.Result): boolean {
  const { partialAnswers } = operation.getContext();
  return (
    !!partialAnswers &&
    !!errors?.length &&
    errors.every(({ path = [] }) => canDoWithout(partialAnswers, data, path))
  );
}

/** Gives whoever asked what the server has, where one field would cost a whole screen. The failure is reported all the same. */
export const partialLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((reply) => (isEnough(operation, reply) ? { ...reply, errors: undefined } : reply)),
  ),
);
