import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSchema, type ExecutionResult, type GraphQLResolveInfo, getOperationAST } from 'graphql';
import { createHandler } from 'graphql-http/lib/use/http';
import { type Context, createContext } from './context';
import { failure, serverFailure } from './errors';
import type { OperationSituation } from './situations';

/** The answers of a part of the schema's root type; `args` are those of the field. */
export type Resolvers<Root> = {
  [Field in Exclude<keyof Root, '__typename'>]: (args: never, context: Context) => Root[Field];
};

type Resolver = (args: never, context: Context) => unknown;

const SLOW_S = 3;
const seconds = (count: string | number = SLOW_S) => wait(Number(count) * 1000, undefined, { ref: false });

/** Applies the situations that concern every operation, and those of this one. */
const inSituation =
  (name: string, resolve: Resolver) =>
  async (args: never, context: Context, { operation }: GraphQLResolveInfo): Promise<unknown> => {
    const { holds } = context;
    const on = (situation: OperationSituation) => context.on(situation, operation.name?.value);
    if (on('offline').happens) {
      context.cut();
      throw serverFailure();
    }
    const [slow, late] = [on('slow'), on('late')];
    if (holds('slow') || slow.happens) await seconds(slow.key);
    if (holds('server-error') || on('fails').happens) throw serverFailure();
    // A token that the server no longer accepts fails every operation, also those that a visitor may send.
    if (name !== 'refreshToken') context.visitor();
    const { key } = on('refused');
    if (key) throw failure(key);
    if (on('declined').happens) return { success: false };
    const afterwards = on('lost').key ?? on('broken').key;
    if (afterwards) {
      // The caller has his answer, or has lost it, while the casino is still at work.
      seconds(afterwards)
        .then(() => resolve(args, context))
        .catch((refusal) => console.log(`Refused after its answer: ${refusal}`));
      throw serverFailure();
    }
    const answer = resolve(args, context);
    if (late.happens) await seconds(late.key);
    const isEmpty = (holds('empty') && name !== 'getAppConfig') || on('empty').happens;
    return isEmpty ? withoutItems(answer) : answer;
  };

function withoutItems(value: unknown): unknown {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, withoutItems(member)]));
}

type Path = readonly (string | number)[];

const isPlace = (step: string | undefined) => /^\d+$/.test(step ?? '');

/** Whether a path ends with these steps. Places in lists count only where the steps name them. */
function endsWith(path: Path, steps: readonly string[]): boolean {
  const last = steps.at(-1);
  if (last === undefined) return true;
  const rest = path.slice(0, -1);
  if (typeof path.at(-1) === 'number' && !isPlace(last)) return endsWith(rest, steps);
  return String(path.at(-1)) === last && endsWith(rest, steps.slice(0, -1));
}

/** An answer in which the server could not fill a field, or an entry of a list: null, and an error beside the data. */
function withGaps({ data, errors = [] }: ExecutionResult, where: string): object | undefined {
  const steps = where.split('.');
  const gaps: object[] = [];
  const open = (value: unknown, path: Path): unknown => {
    // A name means the field, and not the entries below it.
    const isSameKind = isPlace(steps.at(-1)) === (typeof path.at(-1) === 'number');
    if (path.length > 0 && isSameKind && endsWith(path, steps)) {
      const { message, extensions } = serverFailure();
      gaps.push({ message, extensions, path });
      return null;
    }
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map((entry, index) => open(entry, [...path, index]));
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, open(member, [...path, name])]),
    );
  };
  const rest = open(data, []);
  return gaps.length > 0 ? { data: rest, errors: [...errors, ...gaps] } : undefined;
}

/** A GraphQL endpoint over one of the two schema files. */
export function createEndpoint(catalogue: 'content' | 'federated', resolvers: Record<string, Resolver>) {
  const text = readFileSync(join(__dirname, `../schema/${catalogue}.schema.graphql`), 'utf8');
  const rootValue = Object.fromEntries(
    Object.entries(resolvers).map(([name, resolve]) => [name, inSituation(name, resolve)]),
  );
  return createHandler({
    schema: buildSchema(text),
    rootValue,
    context: (request) => createContext(request.raw as IncomingMessage) as never,
    async onOperation(_request, { contextValue, document, operationName }, result) {
      const context = contextValue as unknown as Context;
      const name = getOperationAST(document, operationName)?.name?.value;
      if (context.on('lost', name).happens) context.cut();
      if (context.on('broken', name).happens) return { errors: [{ message: 'upstream request timeout' }] };
      if (context.holds('reversed')) await context.lastFirst();
      const { key } = context.on('gap', name);
      return key ? withGaps(result as ExecutionResult, key) : undefined;
    },
  });
}
