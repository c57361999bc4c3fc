import type { CodegenConfig } from '@graphql-codegen/cli';
import { preset } from './tools/graphql/preset';

const types = {
  enumsAsConst: true,
  strictScalars: true,
  scalars: { ID: 'string', JSON: 'unknown', Account: 'Record<string, string>' },
};

/**
 * Turns the GraphQL texts of the source into typed documents, one catalogue for each endpoint and one module for each
 * text. The text itself, blanks included, is the key by which `graphql(…)` finds its types: no formatter may touch it.
 * A text that does not fit its schema fails the run.
 */
const catalogue = (name: 'federated' | 'content') => ({
  schema: `schema/${name}.schema.graphql`,
  documents: `src/**/*.${name}.ts`,
  preset,
  presetConfig: { fragmentMasking: false },
  config: { ...types, useTypeImports: true, arrayInputCoercion: false },
});

/** The types that the sandbox's answers are checked against. */
const sandbox = (name: string) => ({
  schema: `schema/${name}.schema.graphql`,
  plugins: ['typescript'],
  config: types,
});

const config: CodegenConfig = {
  silent: true,
  generates: {
    'src/shared/api/federated/generated/': catalogue('federated'),
    'src/shared/api/content/generated/': catalogue('content'),
    'sandbox/generated/federated.ts': sandbox('federated'),
    'sandbox/generated/content.ts': sandbox('content'),
  },
};

export default config;
