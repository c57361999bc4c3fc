import { readFileSync } from 'node:fs';
import { buildSchema, type DocumentNode, NoUnusedFragmentsRule, specifiedRules, validate } from 'graphql';
import * as content from './content/generated/documents';
import { IconFragmentDoc as contentIcon } from './content/media.content';
import * as federated from './federated/generated/documents';
import { IconFragmentDoc as federatedIcon } from './federated/media.federated';
import { IMPORTANT_OPERATIONS } from './links/limitLink';

const isOperation = ({ definitions }: DocumentNode) => definitions[0]?.kind === 'OperationDefinition';

test('every operation goes to its endpoint', () => {
  const marked = (catalogue: Record<string, DocumentNode>) =>
    Object.values(catalogue)
      .filter(isOperation)
      .flatMap(({ definitions: [operation] }) => operation?.directives?.map(({ name }) => name.value) ?? [])
      .filter((name) => name === 'federated');

  expect(Object.values(federated).filter(isOperation).length).toBeGreaterThan(90);
  expect(marked(federated)).toHaveLength(Object.values(federated).filter(isOperation).length);
  expect(marked(content)).toEqual([]);
});

test('each operation that may take long is a mutation of the application', () => {
  const mutations = Object.values<DocumentNode>(federated).flatMap(({ definitions: [first] }) =>
    first?.kind === 'OperationDefinition' && first.operation === 'mutation' ? first.name?.value : [],
  );
  expect(IMPORTANT_OPERATIONS.filter((name) => !mutations.includes(name))).toEqual([]);
});

/** Code generation accepts unknown directives and unused variables; the servers don't. */
test.each([
  ['federated', Object.values<DocumentNode>(federated)],
  ['content', Object.values<DocumentNode>(content)],
])('the %s endpoint takes every operation, and each document carries its fragments', (name, documents) => {
  const schema = buildSchema(readFileSync(`schema/${name}.schema.graphql`, 'utf8'));
  const rulesOf = (document: DocumentNode) =>
    isOperation(document) ? specifiedRules : specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);
  expect(documents.flatMap((document) => validate(schema, document, rulesOf(document)))).toEqual([]);
});

test('a GraphQL text of the source is replaced by its document', () => {
  expect(federatedIcon).toBe(federated.IconFragmentDoc);
  expect(contentIcon).toBe(content.IconFragmentDoc);
  expect(contentIcon).not.toBe(federatedIcon);
});
