import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { buildSchema, type GraphQLResolveInfo, getOperationAST } from 'graphql';
import { createHandler } from 'graphql-http/lib/use/http';
import { type Context, createContext } from './context';
import { failure, serverFailure } from './errors';
import type { OperationSituation } from './situations';

/** The answers of a part of the schema's root type; `args` are those of the field. */
export type Resolvers<Root> = {
  [Field in Exclude<keyof Root, '__typename'>]: (args: never, context: Context) => Root[Field];
};

type Resolver = (args: never, context: Context) => unknown;

const SLOW_MS = 3000;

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
    if (holds('slow') || on('slow').happens) await wait(SLOW_MS);
    if (holds('server-error') || on('fails').happens) throw serverFailure();
    // A token that the server no longer accepts fails every operation, also those that a visitor may send.
    if (name !== 'refreshToken') context.visitor();
    const { key } = on('refused');
    if (key) throw failure(key);
    if (on('declined').happens) return { success: false };
    const answer = resolve(args, context);
    const isEmpty = (holds('empty') && name !== 'getAppConfig') || on('empty').happens;
    return isEmpty ? withoutItems(answer) : answer;
  };

function withoutItems(value: unknown): unknown {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, withoutItems(member)]));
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
    async onOperation(_request, { contextValue, document, operationName }) {
      const context = contextValue as unknown as Context;
      const name = getOperationAST(document, operationName)?.name?.value;
      if (context.on('lost', name).happens) context.cut();
      if (context.holds('reversed')) await context.lastFirst();
    },
  });
}
