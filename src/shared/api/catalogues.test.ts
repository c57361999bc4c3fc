import { readFileSync } from 'node:fs';
import { buildSchema, type DefinitionNode, type DocumentNode, validate } from 'graphql';
import { graphql as contentGraphql } from './content';
import * as content from './content/generated/graphql';
import { graphql as federatedGraphql } from './federated';
import * as federated from './federated/generated/graphql';

const isDocument = (value: unknown): value is DocumentNode =>
  typeof value === 'object' && value !== null && 'kind' in value && value.kind === 'Document';
const documents = {
  federated: Object.values(federated).filter(isDocument),
  content: Object.values(content).filter(isDocument),
};
const nameOf = (definition: DefinitionNode) => ('name' in definition ? definition.name?.value : undefined);

const iconText = '\n  fragment Icon on Media {\n    url\n    alt\n  }\n';

test('every operation goes to its endpoint', () => {
  const marked = (list: DocumentNode[]) =>
    list
      .map((document) => document.definitions[0])
      .filter((definition) => definition?.kind === 'OperationDefinition')
      .map((operation) => operation.directives?.map((directive) => directive.name.value).join() ?? '');

  expect(documents.federated).toHaveLength(142);
  expect(marked(documents.federated)).toEqual(Array(96).fill('federated'));
  expect(documents.content).toHaveLength(31);
  expect(marked(documents.content)).toEqual(Array(17).fill(''));
});

/** Code generation lets unknown directives and unused variables pass; the servers don't. */
test.each(['federated', 'content'] as const)('the %s endpoint takes every operation', (catalogue) => {
  const schema = buildSchema(readFileSync(`schema/${catalogue}.schema.graphql`, 'utf8'));
  const operations = documents[catalogue].filter(
    ({ definitions }) => definitions[0]?.kind === 'OperationDefinition',
  );
  expect(operations.flatMap((document) => validate(schema, document))).toEqual([]);
});

test('a text finds its own catalogue’s document, character for character', () => {
  expect(federatedGraphql(iconText)).toBe(federated.IconFragmentDoc);
  expect(contentGraphql(iconText)).toBe(content.IconFragmentDoc);
  expect(federated.IconFragmentDoc).not.toBe(content.IconFragmentDoc);
  expect(federated.IconFragmentDoc).toEqual(content.IconFragmentDoc);
  expect(contentGraphql(iconText.trimEnd())).toEqual({});
});

test.each([
  [
    'one name for a query and a fragment',
    federated.ProfileDocument,
    'Profile ProfileBalance ProfileSettings Profile',
  ],
  [
    'what direct fragments need comes before them',
    federated.GetAppConfigDocument,
    'GetAppConfig ResponsibleGaming OtpConfiguration AppConfigCountry RegistrationAvailableType PasswordPolicy ' +
      'AuthConfiguration RegistrationBanner AppConfig AppConfigIcons AppConfigAnalytics RecaptchaConfiguration',
  ],
  [
    'a fragment needed twice keeps its first place',
    federated.WheelSpinResultFieldsFragmentDoc,
    'WheelSpinResultFields WheelSectorFields WheelBandFields',
  ],
])('a document carries its fragments: %s', (_, document, names) => {
  expect(document.definitions.map(nameOf).join(' ')).toBe(names);
});
