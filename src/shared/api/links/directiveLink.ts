import { ApolloLink } from '@apollo/client';
import { type DocumentNode, Kind } from 'graphql';
import { AppConfig } from '@/shared/config';

type Known = { query: DocumentNode; client?: 'federated' };

/** Documents never change: each is processed once, and the copy that is sent is printed once. */
const known = new WeakMap<DocumentNode, Known>();

function read(document: DocumentNode): Known {
  const found: Known = { query: document };
  const definitions = document.definitions.map((definition) => {
    if (definition.kind !== Kind.OPERATION_DEFINITION || !definition.directives?.length) return definition;
    if (definition.directives.some(({ name }) => name.value === 'federated')) found.client = 'federated';
    return { ...definition, directives: [] };
  });
  return { ...found, query: { ...document, definitions } };
}

/** All directives behind an operation's name are for this chain and are never sent to the server. */
export const directiveLink = new ApolloLink((operation, forward) => {
  const document = operation.query;
  const { query, ...marks } = known.get(document) ?? read(document);
  known.set(document, { query, ...marks });
  operation.query = query;
  operation.setContext(marks);
  return forward(operation);
});

export const getEndpoint = (operation: ApolloLink.Operation): string =>
  (operation.getContext().client === 'federated' ? AppConfig.FEDERATED_APOLLO_URL : AppConfig.APOLLO_URL) ||
  'unknown';
