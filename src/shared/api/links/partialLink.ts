import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { lookUp } from '@/shared/lib/lookUp';
import { noteEntries } from './leftOutEntries';
import { PARTIAL_ANSWERS } from './partialAnswers';

type Fields = Readonly<Record<string, unknown>>;
type Path = readonly (string | number)[];
/** Whether an answer can do without a field, by the field's path without the places in lists. */
type Rule = (name: string) => boolean;

const REFUSED = Symbol('refused');

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Entries move within their list: the same one is found by its id. */
const findEntry = (list: unknown, entry: unknown): unknown =>
  Array.isArray(list) && isObject(entry) && entry.id !== undefined
    ? list.find((one) => one?.id === entry.id)
    : undefined;

/**
 * The value, if it can do without the fields at these paths, which the server could not fill. Those that the answer
 * from before has, `held`, stay.
 */
function acceptGaps(value: unknown, held: unknown, gaps: readonly Path[], mayLack: Rule, name = ''): unknown {
  if (gaps.length === 0) return value;
  // When a field must not be null, the server leaves out the object around it.
  if (!isObject(value) || gaps.some((path) => path.length === 0)) {
    return mayLack(name) ? (value ?? held ?? null) : REFUSED;
  }
  const gapsIn = (step: string | number) =>
    gaps.flatMap(([first, ...rest]) => (first === step ? [rest] : []));

  if (Array.isArray(value)) {
    const entries = value.map((entry, index) =>
      acceptGaps(entry, findEntry(held, entry), gapsIn(index), mayLack, name),
    );
    if (!entries.includes(REFUSED)) return entries;
    if (!mayLack(`${name}.*`)) return REFUSED;
    const good = entries
      .map((entry, index) => (entry === REFUSED ? findEntry(held, value[index]) : entry))
      .filter((entry) => entry !== undefined);
    return good.some(isObject) ? good : REFUSED;
  }

  const before = isObject(held) && held.id === value.id ? held : {};
  const filled: Record<string, unknown> = { ...value };
  for (const field of new Set(gaps.map(([first]) => String(first)))) {
    const path = name ? `${name}.${field}` : field;
    filled[field] = acceptGaps(value[field], before[field], gapsIn(field), mayLack, path);
    if (filled[field] === REFUSED) return REFUSED;
  }
  return filled;
}

const nameOf = (path: Path): string => path.filter((step) => typeof step === 'string').join('.');

const gapsOf = ({ errors = [] }: ApolloLink.Result): readonly Path[] => errors.map(({ path = [] }) => path);

/** The data of an answer with errors; undefined when the operation can't do without what is missing. */
function readData(operation: ApolloLink.Operation, reply: ApolloLink.Result, mayLack: Rule) {
  const { query, variables, client, operationType } = operation;
  const held =
    operationType === 'query' && client.cache.readQuery({ query, variables, returnPartialData: true });
  const data = acceptGaps(reply.data, held, gapsOf(reply), mayLack);
  return data === REFUSED ? undefined : (data as ApolloLink.Result['data']);
}

const ruleOf = ({ operationName }: ApolloLink.Operation): Rule => {
  const allowed = lookUp(PARTIAL_ANSWERS, operationName) ?? [];
  return (name) => allowed.some((path) => name === path || name.startsWith(`${path}.`));
};

/** The server could not fill some fields, and the operation can do without them. */
export const isEnough = (operation: ApolloLink.Operation, reply: ApolloLink.Result): boolean =>
  !!reply.errors?.length && !!readData(operation, reply, ruleOf(operation));

/** Without a configuration there is no application, so it may have any gap; the caller learns of them. */
const mayConfigLack: Rule = (name) => name.startsWith('getAppConfig.data.');

/**
 * An answer with errors is refused, and brings no data that a cache or a screen could take for the truth. The
 * exceptions are in `PARTIAL_ANSWERS`. The errors are still reported.
 */
export const partialLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((reply) => {
      if (!reply.errors?.length) {
        noteEntries(operation, true);
        return reply;
      }
      const mayLack = ruleOf(operation);
      const data = readData(operation, reply, mayLack);
      if (data) {
        noteEntries(operation, gapsOf(reply).map(nameOf).every(mayLack));
        return { ...reply, data, errors: undefined };
      }
      const isConfig = operation.operationName === 'GetAppConfig';
      return { ...reply, data: isConfig ? readData(operation, reply, mayConfigLack) : undefined };
    }),
  ),
);
