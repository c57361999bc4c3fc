import { ApolloLink } from '@apollo/client';
import { type DocumentNode, visit } from 'graphql';
import { AppConfig } from '@/shared/config';

const isFederatedDirective = (directive: { name: { value: string } }) => directive.name.value === 'federated';

function hasFederatedOperation(document: DocumentNode): boolean {
  return document.definitions.some(
    (definition) =>
      definition.kind === 'OperationDefinition' && definition.directives?.some(isFederatedDirective),
  );
}

/** Documents are shared and never changed: each gets one copy, so that the copy is printed only once as well. */
const strippedDocuments = new WeakMap<DocumentNode, DocumentNode>();

function stripFederatedDirective(document: DocumentNode): DocumentNode {
  let stripped = strippedDocuments.get(document);
  if (!stripped) {
    stripped = visit(document, {
      Directive: (directive) => (isFederatedDirective(directive) ? null : undefined),
    });
    strippedDocuments.set(document, stripped);
  }
  return stripped;
}

export function isFederated(operation: ApolloLink.Operation): boolean {
  return operation.getContext().client === 'federated' || hasFederatedOperation(operation.query);
}

export function getEndpoint(operation: ApolloLink.Operation): string {
  return (isFederated(operation) ? AppConfig.FEDERATED_APOLLO_URL : AppConfig.APOLLO_URL) || 'unknown';
}

/** Marks an operation with `@federated` for its endpoint, which never sees the directive. */
export const federatedDirectiveLink = new ApolloLink((operation, forward) => {
  if (hasFederatedOperation(operation.query)) {
    operation.setContext({ client: 'federated' });
    operation.query = stripFederatedDirective(operation.query);
  }
  return forward(operation);
});
