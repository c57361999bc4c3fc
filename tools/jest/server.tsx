import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { buildSchema, execute } from 'graphql';
import type { ReactNode } from 'react';
import { from } from 'rxjs';

type Endpoint = 'federated' | 'content';

const schemaOf = (endpoint: Endpoint) =>
  buildSchema(readFileSync(join(__dirname, `../../schema/${endpoint}.schema.graphql`), 'utf8'));

/**
 * Draws what stands below it against a server of one's own: `root` holds the answers of the root fields, or functions
 * that give them. Fields that it leaves out are null, as the schema has it; an answer that does not fit is an error.
 */
export function serverWrapper(endpoint: Endpoint, root: Record<string, unknown>) {
  const schema = schemaOf(endpoint);
  const link = new ApolloLink(({ query, variables }) =>
    from(
      Promise.resolve(
        execute({ schema, document: query, rootValue: root, variableValues: variables }),
      ) as Promise<ApolloLink.Result>,
    ),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  return ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
}
