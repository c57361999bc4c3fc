import { readFileSync } from 'node:fs';
import { ApolloClient, ApolloLink, type DocumentNode, type OperationVariables } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';
import { buildSchema, executeSync, isLeafType, isListType, isNonNullType } from 'graphql';
import { of } from 'rxjs';
import { cache } from './cache';
import {
  CmsPageDocument,
  GetAppConfigDocument,
  GetCasinoBetsDocument,
  GetGamesByCategoryDocument,
  GetGamesForWinnersPaneDocument,
  GetMobileUpdatesDocument,
  GetWithdrawalsDocument,
  HomeFederatedDataDocument,
  LobbyNavigationCategoriesDocument,
  MainCategoriesPlacementDocument,
  WinnersTableDocument,
} from './federated/generated/documents';

const schema = buildSchema(readFileSync('schema/federated.schema.graphql', 'utf8'));

/** The server's answer: `root` where it has a field, else empty lists, objects and nulls. */
function answerOf(query: DocumentNode, root: object, variables: OperationVariables = {}) {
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
  return data;
}

const receive = (query: DocumentNode, root: object, variables: OperationVariables = {}) =>
  cache.writeQuery({ query, variables, data: answerOf(query, root, variables) });

beforeEach(() => cache.reset());

test('queries that read different fields of one object keep each other’s fields', () => {
  const mode = { mode: 'enabled' };
  const config = { success: true, data: { sportsbook: true, appCheckConfiguration: mode } };
  receive(GetAppConfigDocument, { getAppConfig: config });
  receive(HomeFederatedDataDocument, {
    getAppConfig: { success: true, data: { sportsbook: false, appCheckConfiguration: mode } },
  });
  receive(HomeFederatedDataDocument, { getAppConfig: { success: false, data: null } });
  receive(HomeFederatedDataDocument, { getAppConfig: { success: false, data: { sportsbook: true } } });
  receive(GetMobileUpdatesDocument, { getAppConfig: { data: {} } });
  receive(GetMobileUpdatesDocument, { getAppConfig: null });
  expect(cache.readQuery({ query: GetAppConfigDocument })?.getAppConfig).toMatchObject({
    success: true,
    data: { sportsbook: false, appCheckConfiguration: mode },
  });

  receive(LobbyNavigationCategoriesDocument, {});
  receive(MainCategoriesPlacementDocument, {});
  expect(cache.readQuery({ query: LobbyNavigationCategoriesDocument })).not.toBeNull();
});

test('questions with the same id in two sections are stored separately', () => {
  const variables = { route: '/' };
  const section = (id: string) => ({
    id,
    type: 'faq',
    sort: 1,
    faq: { questions: [{ id: '1', answer: id }] },
  });
  const sections = [section('a'), section('b')];
  receive(CmsPageDocument, { cmsPage: { id: 'home', name: '', route: '/', sections } }, variables);
  const page = cache.readQuery({ query: CmsPageDocument, variables })?.cmsPage;
  expect(page?.sections?.map(({ faq }) => faq?.questions?.[0]?.answer)).toEqual(['a', 'b']);
});

/** Each answer is the variables asked with and the ids of its items. */
type Answer = [variables: OperationVariables, ids: string[]];
const games = { query: GetGamesForWinnersPaneDocument, field: 'gamesv2' };
const withdrawals = { query: GetWithdrawalsDocument, field: 'getWithdrawals' };
const bets = { query: GetCasinoBetsDocument, field: 'getCasinoBets', key: 'betId' };

test.each<[string, { query: DocumentNode; field: string; key?: string }, Answer[], Answer[]]>([
  [
    'pages follow one another, each once, in their order',
    games,
    [
      [{ slug: 'a' }, ['1', '2']],
      [{ slug: 'a', page: 3 }, ['5']],
      [{ slug: 'a', page: 2 }, ['0']],
      [{ slug: 'a', page: 2 }, ['3', '4']],
    ],
    [
      [{ slug: 'a' }, ['1', '2', '3', '4', '5']],
      [{ slug: 'a', page: 1, name: null }, ['1', '2', '3', '4', '5']],
      [{ slug: 'a', page: 2 }, ['3', '4']],
    ],
  ],
  [
    'a new first page begins the list anew',
    bets,
    [
      [{ input: { page: 1 } }, ['2', '1']],
      [{ input: { page: 2 } }, ['0']],
      [{ input: { page: 1 } }, ['3', '2']],
    ],
    [[{ input: { page: 1 } }, ['3', '2']]],
  ],
  [
    'what a new entry pushed on to the next page stands once',
    bets,
    [
      [{ input: { page: 1 } }, ['3', '2']],
      [{ input: { page: 2 } }, ['2', '1']],
    ],
    [[{ input: { page: 1 } }, ['3', '2', '1']]],
  ],
  [
    'every filter has a list of its own',
    withdrawals,
    [
      [{ input: { page: 1, statuses: ['COMPLETED'] } }, ['1']],
      [{ input: { page: 1, statuses: ['PENDING'] } }, ['2']],
      [{ input: { statuses: ['PENDING'], page: 2 } }, ['3']],
    ],
    [
      [{ input: { page: 1, statuses: ['COMPLETED'] } }, ['1']],
      [{ input: { page: 1, statuses: ['PENDING'] } }, ['2', '3']],
    ],
  ],
  [
    'a category keeps its pages apart',
    { query: GetGamesByCategoryDocument, field: 'gamesByCategoryv2' },
    [
      [{ slug: 'a', page: 1 }, ['1']],
      [{ slug: 'a', page: 2 }, ['2']],
    ],
    [
      [{ slug: 'a', page: 1 }, ['1']],
      [{ slug: 'a', page: 2 }, ['2']],
    ],
  ],
  [
    'winners are replaced',
    { query: WinnersTableDocument, field: 'winnersTable' },
    [
      [{ mode: 'NOW_WIN' }, ['1', '2']],
      [{ mode: 'NOW_WIN' }, ['3']],
    ],
    [[{ mode: 'NOW_WIN' }, ['3']]],
  ],
])('lists of several pages: %s', (_, { query, field, key = 'id' }, answers, expected) => {
  for (const [variables, ids] of answers) {
    receive(query, { [field]: { items: ids.map((id) => ({ [key]: id })) } }, variables);
  }
  for (const [variables, ids] of expected) {
    const data = cache.readQuery<Record<string, { items: Record<string, string>[] }>>({ query, variables });
    expect(data?.[field]?.items.map((item) => item[key])).toEqual(ids);
  }
});

test('a screen loads more with `fetchMore` and starts over with `refetch`', async () => {
  let newest = 4;
  const link = new ApolloLink(({ query, variables }) => {
    const first = newest - 2 * (variables.input.page - 1);
    const items = [{ betId: String(first) }, { betId: String(first - 1) }];
    return of({ data: answerOf(query, { getCasinoBets: { items } }, variables) });
  });
  const client = new ApolloClient({ cache, link });
  const firstPage = { query: GetCasinoBetsDocument, variables: { input: { page: 1, onlyWin: true } } };
  await client.query(firstPage);
  const bets = client.watchQuery(firstPage);
  const screen = bets.subscribe(() => {});
  const shown = () =>
    bets
      .getCurrentResult()
      .data?.getCasinoBets?.items?.map((bet) => bet?.betId)
      .join();
  const readOn = () => bets.fetchMore({ variables: { input: { page: 2, onlyWin: true } } });

  await readOn();
  await waitFor(() => expect(shown()).toBe('4,3,2,1'));
  newest = 5;
  await readOn();
  await waitFor(() => expect(shown()).toBe('4,3,2'));
  await bets.refetch();
  await waitFor(() => expect(shown()).toBe('5,4'));
  screen.unsubscribe();
});
