import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloClient, ApolloLink, type DocumentNode, type OperationVariables } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { buildSchema, execute } from 'graphql';
import type { ReactNode } from 'react';
import { from } from 'rxjs';
import { createCache } from '@/shared/api/cache';
import { partialLink } from '@/shared/api/links/partialLink';

type Endpoint = 'federated' | 'content';

const schemaOf = (endpoint: Endpoint) =>
  buildSchema(readFileSync(join(__dirname, `../../schema/${endpoint}.schema.graphql`), 'utf8'));

let running = 0;

/** Waits until pending answers have arrived and rendered. */
export const settle = () =>
  act(async () => {
    for (let calm = 0; calm < 3; calm = running > 0 ? 0 : calm + 1)
      await new Promise((resolve) => setTimeout(resolve));
  });

/**
 * Renders its children with a server of their own: `root` has the answers of the root fields, or functions that
 * return them. Missing fields are null, as the schema allows; an answer that does not match the schema is an error.
 */
export function serverWrapper(endpoint: Endpoint, root: Record<string, unknown>) {
  const schema = schemaOf(endpoint);
  const link = new ApolloLink(({ query, variables }) => from(answer(query, variables)));
  const answer = async (document: DocumentNode, variableValues: OperationVariables) => {
    running += 1;
    try {
      return (await execute({ schema, document, rootValue: root, variableValues })) as ApolloLink.Result;
    } finally {
      running -= 1;
    }
  };
  const client = new ApolloClient({ cache: createCache(), link: partialLink.concat(link) });
  return ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
}
