import { createHash } from 'node:crypto';
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { preset as clientPreset } from '@graphql-codegen/client-preset';
import type { Types } from '@graphql-codegen/plugin-helpers';
import { type DefinitionNode, type FragmentDefinitionNode, Kind, visit } from 'graphql';
import { moduleNameOf } from './moduleName';

type Fragments = Map<string, FragmentDefinitionNode>;

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

function readOperation({ document, rawSDL = '', location }: Types.DocumentFile) {
  const [definition, another] = document?.definitions ?? [];
  if (!definition || another) throw new Error(`${location}: each graphql(…) holds one operation or fragment`);
  const text = rawSDL.replaceAll('\r\n', '\n');
  const module = moduleNameOf(text);
  const [kind = '', name = ''] = module.split('.').map(capitalize);
  const isFragment = definition.kind === Kind.FRAGMENT_DEFINITION;
  return {
    text,
    definition,
    module,
    exportName: name + (isFragment ? 'FragmentDoc' : 'Document'),
    types: [name + kind, isFragment ? 'unknown' : `${name}${kind}Variables`],
  };
}

/** All fragments that a definition needs, each once, dependencies first. */
function fragmentsOf(definition: DefinitionNode, all: Fragments, found = new Set<string>()): Set<string> {
  visit(definition, {
    [Kind.FRAGMENT_SPREAD]({ name: { value: name } }) {
      const fragment = all.get(name);
      if (!fragment || found.has(name)) return;
      fragmentsOf(fragment, all, found);
      found.add(name);
    },
  });
  return found;
}

/** A definition as Apollo needs it: without positions in the text and without empty lists. */
const toLiteral = (definition: DefinitionNode | undefined) =>
  JSON.stringify(definition, (key, value) => {
    const isNeedless =
      ['arguments', 'directives', 'variableDefinitions'].includes(key) && value?.length === 0;
    return key === 'loc' || isNeedless ? undefined : value;
  });

/** Modules whose text has been removed or renamed: they no longer fit the types. */
function removeOldModules(folder: string, present: readonly { module: string }[]): void {
  const kept = new Set(['index.ts', ...present.map(({ module }) => `${module}.ts`)]);
  for (const file of existsSync(folder) ? readdirSync(folder) : [])
    if (!kept.has(file)) rmSync(`${folder}/${file}`);
}

/**
 * Generates the types of all texts, and for each text a module with its document, so that a screen loads only what it
 * uses. `babelPlugin.js` replaces `graphql(…)` by that module; fragments are shared.
 */
export const preset: Types.OutputPreset = {
  async buildGeneratesSection(options) {
    const [types] = await clientPreset.buildGeneratesSection(options);
    if (!types) throw new Error('The client preset no longer makes the types first');

    const file = (name: string, lines: string[]): Types.GenerateOptions => ({
      ...options,
      filename: options.baseOutputDir + name,
      // Generating the types has already validated them all.
      config: { skipDocumentsValidation: true },
      documents: [],
      plugins: [{ text: {} }],
      pluginMap: { text: { plugin: () => lines.join('\n') } },
    });

    const operations = options.documents.map(readOperation);
    removeOldModules(`${options.baseOutputDir}documents`, operations);
    const fragments: Fragments = new Map();
    for (const { definition } of operations) {
      if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
    }

    return [
      { ...types, plugins: types.plugins.filter((plugin) => !('typed-document-node' in plugin)) },
      file('gql.ts', [
        "import type { TypedDocumentNode } from '@apollo/client';",
        "import type * as types from './graphql';",
        'type Documents = {',
        ...operations.map(
          ({ text, types }) => `  ${JSON.stringify(text)}: TypedDocumentNode<${toTypes(types)}>;`,
        ),
        '};',
        '/** The document of a text. Babel puts it in the place of the call. */',
        'export function graphql<Text extends keyof Documents>(_text: Text): Documents[Text] {',
        "  throw new Error('Only files named *.federated.ts and *.content.ts hold operations');",
        '}',
        'export type DocumentType<Document> = Document extends TypedDocumentNode<infer Type, never> ? Type : never;',
      ]),
      file(
        'documents/index.ts',
        operations.map(
          ({ module, exportName }) => `export { document as ${exportName} } from './${module}';`,
        ),
      ),
      ...operations.map(({ definition, module, types }) => {
        const needed = [...fragmentsOf(definition, fragments)];
        const definitions = [toLiteral(definition), ...needed.map((name) => `${name}.definitions[0]`)];
        const shape = createHash('md5')
          .update([definition, ...needed.map((name) => fragments.get(name))].map(toLiteral).join(''))
          .digest('base64url');
        return file(`documents/${module}.ts`, [
          "import type { TypedDocumentNode } from '@apollo/client';",
          "import type * as types from '../graphql';",
          ...needed.map((name) => `import { document as ${name} } from './fragment.${name}';`),
          `export const document = { kind: 'Document', shape: '${shape}', definitions: [${definitions}] } as unknown as TypedDocumentNode<${toTypes(types)}>;`,
        ]);
      }),
    ];
  },
};

const toTypes = (names: string[]) =>
  names.map((name) => (name === 'unknown' ? name : `types.${name}`)).join(', ');
