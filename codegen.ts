import type { CodegenConfig } from '@graphql-codegen/cli';

const catalogue = (name: string) => ({
  schema: `schema/${name}.schema.graphql`,
  documents: `src/**/*.${name}.ts`,
  preset: 'client' as const,
  presetConfig: { fragmentMasking: false },
  config: {
    enumsAsConst: true,
    useTypeImports: true,
    strictScalars: true,
    arrayInputCoercion: false,
    scalars: { ID: 'string', JSON: 'unknown', Account: 'Record<string, string>' },
  },
});
/** The types that the sandbox's answers are checked against. */
const sandbox = (name: string) => ({
  schema: `schema/${name}.schema.graphql`,
  plugins: ['typescript'],
  config: {
    enumsAsConst: true,
    strictScalars: true,
    scalars: { ID: 'string', JSON: 'unknown', Account: 'Record<string, string>' },
  },
});

const config: CodegenConfig = {
  generates: {
    'src/shared/api/federated/generated/': catalogue('federated'),
    'src/shared/api/content/generated/': catalogue('content'),
    'sandbox/generated/federated.ts': sandbox('federated'),
    'sandbox/generated/content.ts': sandbox('content'),
  },
};
export default config;
