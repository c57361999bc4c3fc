import { seam } from '@test/seam';
import { orderByIds } from '@/shared/lib/orderByIds';
import { apolloClient } from './apolloClient';
import { CmsPageDocument } from './federated/generated/graphql';
import { hydrateQuery, persistQuery, purgeExpiredByPrefix, purgeKeysByPrefix } from './queryPersistence';

const HOUR = 3_600_000;
const key = 'cms.page.v2./';
const variables = { route: '/' };
const page = (name: string) => ({ cmsPage: { __typename: 'CmsPage', id: '1', name } });
const stored = () => JSON.parse(String(seam.state.stored.get(key)));
const hydrate = () => hydrateQuery(CmsPageDocument, variables, key, HOUR);

beforeEach(async () => {
  jest.useFakeTimers({ now: 1_000 });
  await apolloClient.clearStore();
});

test('a stored result answers the query until it has expired', () => {
  const data = { cmsPage: null };
  persistQuery(data, key, HOUR);
  expect(hydrate()).toEqual(data);
  expect(apolloClient.readQuery({ query: CmsPageDocument, variables })).toEqual(data);

  jest.setSystemTime(1_000 + HOUR);
  expect(hydrate()).toBeNull();
  expect(seam.state.stored.has(key)).toBe(true);
});

test('a result keeps its first time while it is valid, unless it is bumped', () => {
  persistQuery(page('a'), key, HOUR);
  jest.setSystemTime(2_000);
  persistQuery(null, key, HOUR);
  persistQuery(page('b'), key, HOUR);
  expect(stored()).toEqual({ data: page('b'), timestamp: 1_000, ttl: HOUR });

  persistQuery(page('b'), key, HOUR, true);
  expect(stored().timestamp).toBe(2_000);

  jest.setSystemTime(2_000 + HOUR);
  persistQuery(page('b'), key, HOUR);
  expect(stored().timestamp).toBe(2_000 + HOUR);
});

test.each(['no JSON', 'null', '{"timestamp":1000,"ttl":3600000}'])(
  'a damaged entry is dropped: %s',
  (text) => {
    seam.state.stored.set(key, text);
    expect(hydrate()).toBeNull();
    expect(seam.state.stored.has(key)).toBe(false);
  },
);

test('only the keys of the prefix are purged', () => {
  persistQuery(page('old'), 'cms.old', 1);
  persistQuery(page('new'), 'cms.new', HOUR);
  seam.state.stored.set('cms.damaged', '{').set('cms.flag', true).set('deviceId', 'x');
  jest.setSystemTime(2_000);

  purgeExpiredByPrefix('cms.');
  expect([...seam.state.stored.keys()]).toEqual(['cms.new', 'cms.flag', 'deviceId']);
  purgeKeysByPrefix('cms.', new Set(['cms.new']));
  expect([...seam.state.stored.keys()]).toEqual(['cms.new', 'deviceId']);
});

test('items come in the order asked for', () => {
  const [one, two, three] = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(orderByIds([one, two, three], [3, 9, 1, 3])).toEqual([three, one, three]);
});
