import { seam } from '@test/seam';
import { orderByIds } from '@/shared/lib/orderByIds';
import { apolloClient, renewQueries } from './apolloClient';
import { CmsPageDocument } from './federated/generated/documents';
import { beginFirstAnswers, endFirstAnswers } from './firstAnswers';
import { noteGaps } from './links/noteGaps';
import {
  hydrateQuery,
  isStoredQueryValid,
  persistQuery,
  purgeKeysByPrefix,
  type StoredQuery,
} from './queryPersistence';

const HOUR = 3_600_000;
const key = 'cms.page.v2./';
const variables = { route: '/' };
const home: StoredQuery<{ cmsPage?: unknown }, { route: string }> = {
  query: CmsPageDocument,
  variables,
  storageKey: key,
  ttl: HOUR,
};
const page = (name: string) => ({
  cmsPage: { __typename: 'CmsPage', id: '1', name, route: '/', showMoreGames: null, sections: [] },
});
const stored = () => JSON.parse(String(seam.state.stored.get(key)));
const answerWith = (data: { cmsPage: unknown }) =>
  apolloClient.writeQuery<unknown>({ query: CmsPageDocument, variables, data });

beforeEach(async () => {
  jest.useFakeTimers({ now: 1_000 });
  await apolloClient.clearStore();
});

test('an answer with a gap is stored as an old one', () => {
  answerWith(page('a'));
  const operation = { operationName: 'CmsPage', variables };
  noteGaps(operation, []);
  persistQuery(home);
  expect(isStoredQueryValid(home)).toBe(false);
  noteGaps(operation, undefined);
  persistQuery(home, true);
  expect(isStoredQueryValid(home)).toBe(true);
});

test('a stored answer of any age is available after a restart', async () => {
  answerWith(page('a'));
  persistQuery(home);
  await apolloClient.clearStore();
  jest.setSystemTime(1_000 + HOUR);
  expect(hydrateQuery(home)).toEqual(page('a'));
  expect(isStoredQueryValid(home)).toBe(false);

  answerWith(page('newer'));
  expect(hydrateQuery(home)).toEqual(page('newer'));
});

test.each([
  ['the same fields', {}, null],
  ['other fields', { shape: 'older' }, page('a')],
])('the first screen gets a stored answer with %s, and the cache has it afterwards', (_, change, before) => {
  answerWith(page('a'));
  persistQuery(home);
  seam.state.stored.set(key, JSON.stringify({ ...stored(), ...change }));
  renewQueries({ forgetAnswers: true });
  const inCache = () => apolloClient.readQuery<unknown>({ query: CmsPageDocument, variables });

  beginFirstAnswers();
  expect(hydrateQuery(home)).toEqual(page('a'));
  expect(inCache()).toEqual(before);
  endFirstAnswers();
  expect(inCache()).toEqual(page('a'));
});

test('only an answer of the server updates the stored time', () => {
  answerWith(page('a'));
  persistQuery(home);
  jest.setSystemTime(2_000);
  answerWith(page('b'));
  persistQuery(home);
  expect(stored()).toEqual({
    data: page('b'),
    timestamp: 1_000,
    ttl: HOUR,
    variables,
    shape: expect.any(String),
  });

  persistQuery(home, true);
  expect(stored().timestamp).toBe(2_000);
  expect(isStoredQueryValid(home)).toBe(true);
  expect(isStoredQueryValid(home, 2_001)).toBe(false);
});

test('an answer to other variables is ignored; one without variables is shown and refreshed', () => {
  const entry = { data: page('a'), timestamp: 1_000, ttl: HOUR };
  seam.state.stored.set(key, JSON.stringify({ ...entry, variables: { route: '/other' } }));
  expect(hydrateQuery(home)).toBeNull();
  seam.state.stored.set(key, JSON.stringify(entry));
  expect(hydrateQuery(home)).toEqual(page('a'));
  expect(isStoredQueryValid(home)).toBe(false);
});

test.each(['no JSON', 'null', '{"timestamp":1000,"ttl":3600000}'])(
  'a damaged entry is dropped: %s',
  (text) => {
    seam.state.stored.set(key, text);
    expect(hydrateQuery(home)).toBeNull();
    expect(seam.state.stored.has(key)).toBe(false);
  },
);

test('only the keys of the prefix are purged', () => {
  seam.state.stored.set('cms.old', 'a').set('cms.new', 'b').set('deviceId', 'x');
  purgeKeysByPrefix('cms.', new Set(['cms.new']));
  expect([...seam.state.stored.keys()]).toEqual(['cms.new', 'deviceId']);
});

test('items come in the order asked for', () => {
  const [one, two, three] = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(orderByIds([one, two, three], [3, 9, 1, 3])).toEqual([three, one, three]);
});
