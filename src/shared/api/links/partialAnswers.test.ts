import { readFileSync } from 'node:fs';
import {
  buildSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isListType,
  isObjectType,
  Kind,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';
import * as content from '../content/generated/documents';
import * as federated from '../federated/generated/documents';
import { PARTIAL_ANSWERS, READ_IN_PARTS } from './partialAnswers';

/** The paths of all fields that an operation reads; a list of objects also has `*`. */
function pathsOf({ definitions }: DocumentNode, schema: GraphQLSchema): string[] {
  const [operation, ...fragments] = definitions as [OperationDefinitionNode, ...FragmentDefinitionNode[]];
  const walk = (type: unknown, { selections }: SelectionSetNode, path: string): string[] =>
    selections.flatMap((selection) => {
      if (selection.kind !== Kind.FIELD) {
        const fragment =
          selection.kind === Kind.INLINE_FRAGMENT
            ? selection
            : fragments.find(({ name }) => name.value === selection.name.value);
        const condition = fragment?.typeCondition?.name.value;
        return fragment
          ? walk(condition ? schema.getType(condition) : type, fragment.selectionSet, path)
          : [];
      }
      const field = isObjectType(type) ? type.getFields()[selection.name.value] : undefined;
      const own = path + (selection.alias ?? selection.name).value;
      if (!field || !selection.selectionSet) return [own];
      const below = walk(getNamedType(field.type), selection.selectionSet, `${own}.`);
      return isListType(getNullableType(field.type)) ? [own, `${own}.*`, ...below] : [own, ...below];
    });
  const root = operation.operation === 'query' ? schema.getQueryType() : schema.getMutationType();
  return walk(root, operation.selectionSet, '');
}

test('the table names nothing but fields that its operations read, and nothing that a player must know', () => {
  const known = new Map<string | undefined, string[]>();
  for (const [name, documents] of Object.entries({ content, federated })) {
    const schema = buildSchema(readFileSync(`schema/${name}.schema.graphql`, 'utf8'));
    for (const document of Object.values<DocumentNode>(documents)) {
      const [definition] = document.definitions;
      if (definition?.kind === Kind.OPERATION_DEFINITION)
        known.set(definition.name?.value, pathsOf(document, schema));
    }
  }
  const named = Object.entries(PARTIAL_ANSWERS).flatMap(([name, paths]) =>
    paths.map((path) => ({ name, path })),
  );
  const isKnown = (name: string, path: string) => {
    const start = path.lastIndexOf('.') + 1;
    const fields = path.slice(start).split('|');
    return fields.every((field) => known.get(name)?.includes(path.slice(0, start) + field));
  };
  expect(named.filter(({ name, path }) => !isKnown(name, path))).toEqual([]);
  expect(Object.entries(READ_IN_PARTS).filter(([name, path]) => !isKnown(name, path))).toEqual([]);

  const mustKnow = /terms|consent|agreement|limit|fee\b|rules|conditionText/i;
  const movesMoney = /^(getFinTransactions|getWithdrawals|getCancellableWithdrawals|getCasinoBets).*\*$/;
  expect(named.filter(({ path }) => mustKnow.test(path) || movesMoney.test(path))).toEqual([]);
});
