import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { lookUp } from '@/shared/lib/lookUp';
import { acceptGaps, type Fields, type Path, REFUSED, type Rule } from './acceptGaps';
import { noteGaps } from './noteGaps';
import { PARTIAL_ANSWERS, READ_IN_PARTS } from './partialAnswers';

const nameOf = (path: Path): string => path.filter((step) => typeof step === 'string').join('.');

const gapsOf = ({ errors = [] }: ApolloLink.Result): readonly Path[] => errors.map(({ path = [] }) => path);

const valueAt = (data: unknown, path: Path): unknown =>
  path.reduce((value, step) => (value as Record<string | number, unknown> | null)?.[step], data);

/** The data of an answer with errors; undefined when the operation can't do without what is missing. */
function readData(operation: ApolloLink.Operation, reply: ApolloLink.Result, mayLack: Rule) {
  const { query, variables, client, operationType } = operation;
  const { held } = operation.getContext();
  const before =
    held ??
    (operationType === 'query' && client.cache.readQuery({ query, variables, returnPartialData: true }));
  const data = acceptGaps(reply.data, before, gapsOf(reply), mayLack);
  return data === REFUSED ? undefined : (data as ApolloLink.Result['data']);
}

/** `a.title|name`: a title without a name is enough, and a name without a title. */
function covers(allowed: string, name: string, beside: Fields): boolean {
  const start = allowed.lastIndexOf('.') + 1;
  const fields = allowed.slice(start).split('|');
  if (fields.length === 1) return name === allowed || name.startsWith(`${allowed}.`);
  const isOneOfThem = fields.some((field) => name === allowed.slice(0, start) + field);
  return isOneOfThem && fields.some((field) => beside[field]);
}

const ruleOf = ({ operationName }: ApolloLink.Operation): Rule => {
  const allowed = lookUp(PARTIAL_ANSWERS, operationName) ?? [];
  return (name, beside) => allowed.some((path) => covers(path, name, beside));
};

/** The server could not fill some fields, and the operation can do without them. */
export const isEnough = (operation: ApolloLink.Operation, reply: ApolloLink.Result): boolean =>
  !!reply.errors?.length && !!readData(operation, reply, ruleOf(operation));

/**
 * An answer with errors is refused, and brings no data that a cache or a screen could take for the truth. The
 * exceptions are in `partialAnswers.ts`. The errors are still reported.
 */
export const partialLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((reply) => {
      if (!reply.errors?.length) {
        noteGaps(operation, undefined);
        return reply;
      }
      const mayLack = ruleOf(operation);
      const errors = reply.errors.filter(
        ({ path = [] }) => !mayLack(nameOf(path), (valueAt(reply.data, path.slice(0, -1)) ?? {}) as Fields),
      );
      const enough = readData(operation, reply, mayLack);
      const whole = lookUp(READ_IN_PARTS, operation.operationName);
      const parts = whole && readData(operation, reply, (name) => name.startsWith(`${whole}.`));
      const data = enough || parts || undefined;
      if (data) {
        // Entries of lists have been taken out. Parts may have been kept from before.
        const isGap = (path: Path) => !!enough || valueAt(parts, path) == null;
        noteGaps(operation, gapsOf({ errors }).filter(isGap));
      }
      return { ...reply, data, errors: enough ? undefined : errors };
    }),
  ),
);
