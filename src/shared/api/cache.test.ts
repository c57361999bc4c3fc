import { readFileSync } from 'node:fs';
import type { DocumentNode, OperationVariables } from '@apollo/client';
import { buildSchema, executeSync, isLeafType, isListType, isNonNullType } from 'graphql';
import { cache } from './cache';
import {
  GetAppConfigDocument,
  GetGamesByCategoryDocument,
  GetGamesForWinnersPaneDocument,
  GetMobileUpdatesDocument,
  GetUserFinancialTransactionsDocument,
  HomeFederatedDataDocument,
  LobbyNavigationCategoriesDocument,
  MainCategoriesPlacementDocument,
  WinnersTableDocument,
} from './federated/generated/documents';

const schema = buildSchema(readFileSync('schema/federated.schema.graphql', 'utf8'));

/** Stores the server's answer: `root` where it says something, else empty lists, objects and nulls. */
function receive(query: DocumentNode, root: object, variables: OperationVariables = {}) {
  const { data, errors } = executeSync({
    schema,
    document: cache.transformDocument(query),
    rootValue: root,
    variableValues: variables,
    fieldResolver(source, _args, _context, { fieldName, returnType }) {
      if (fieldName in source) return source[fieldName];
      const type = isNonNullType(returnType) ? returnType.ofType : returnType;
      if (isListType(type)) return [];
      return isLeafType(type) ? null : {};
    },
  });
  if (!data) throw errors?.[0];
  cache.writeQuery({ query, variables, data });
}

beforeEach(() => cache.reset());

test('queries that read parts of one object leave each other’s parts alone', () => {
  const config = { success: true, data: { sportsbook: true, appCheckConfiguration: { mode: 'enabled' } } };
  receive(GetAppConfigDocument, { getAppConfig: config });
  receive(HomeFederatedDataDocument, { getAppConfig: { success: true, data: { sportsbook: false } } });
  receive(HomeFederatedDataDocument, { getAppConfig: { success: false, data: null } });
  receive(GetMobileUpdatesDocument, { getAppConfig: { data: {} } });
  receive(GetMobileUpdatesDocument, { getAppConfig: null });
  expect(cache.readQuery({ query: GetAppConfigDocument })?.getAppConfig).toMatchObject({
    success: true,
    data: { sportsbook: false, appCheckConfiguration: { mode: 'enabled' } },
  });

  receive(LobbyNavigationCategoriesDocument, {});
  receive(MainCategoriesPlacementDocument, {});
  expect(cache.readQuery({ query: LobbyNavigationCategoriesDocument })).not.toBeNull();
});

/** Each answer is the variables asked with, the page number and the ids of its items. */
type Answer = [variables: OperationVariables, page: number, ids: string[]];

test.each<[string, DocumentNode, string, Answer[], string[]]>([
  [
    'the next page follows, a page read twice does not, an earlier one does',
    GetGamesForWinnersPaneDocument,
    'gamesv2',
    [
      [{ slug: 'a', page: 1 }, 1, ['1']],
      [{ slug: 'a', page: 2, limit: 5 }, 2, ['2']],
      [{ slug: 'a', page: 2 }, 2, ['3']],
      [{ slug: 'a', page: 1 }, 1, ['1']],
    ],
    ['1', '2', '1'],
  ],
  [
    'another filter has a list of its own',
    GetGamesForWinnersPaneDocument,
    'gamesv2',
    [
      [{ slug: 'a' }, 1, ['1']],
      [{ providerName: 'b' }, 2, ['2']],
    ],
    ['2'],
  ],
  [
    'a period has one list for all its states',
    GetUserFinancialTransactionsDocument,
    'getFinTransactions',
    [
      [{ input: { from: 'x', statuses: ['PENDING'] } }, 1, ['1']],
      [{ input: { from: 'x' } }, 2, ['2']],
    ],
    ['1', '2'],
  ],
  [
    'a category keeps its pages apart',
    GetGamesByCategoryDocument,
    'gamesByCategoryv2',
    [
      [{ slug: 'a', page: 2 }, 2, ['2']],
      [{ slug: 'a', page: 1 }, 1, ['1']],
    ],
    ['1'],
  ],
  [
    'winners are replaced',
    WinnersTableDocument,
    'winnersTable',
    [
      [{ mode: 'NOW_WIN' }, 1, ['1', '2']],
      [{ mode: 'NOW_WIN' }, 2, ['3']],
    ],
    ['3'],
  ],
])('lists of several pages: %s', (_, query, field, answers, ids) => {
  for (const [variables, page, received] of answers) {
    receive(query, { [field]: { page, items: received.map((id) => ({ id })) } }, variables);
  }
  const data = cache.readQuery<Record<string, { items: { id: string }[] }>>({
    query,
    variables: answers.at(-1)?.[0],
  });
  expect(data?.[field]?.items.map(({ id }) => id)).toEqual(ids);
});
