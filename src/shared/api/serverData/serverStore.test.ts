import { seam } from '@test/seam';
import { askAgain } from '@/shared/lib/askAgain';
import { readList } from '@/shared/lib/keepGood';
import { registerSession } from '@/shared/session';
import { tellFollowers } from '@/shared/session/followers';
import { SessionExpiredError } from '../authErrors';
import { createKeyedServerStore } from './createKeyedServerStore';
import { createServerStore } from './createServerStore';

const HOUR = 3_600_000;
type Answer = { items?: (string | null)[] | null };

let epoch = 0;
const session = { epoch: () => epoch } as Parameters<typeof registerSession>[0];
/** Requests that the test answers when it wants to. */
let asked: { answer(value: Answer | null): void; fail(failure: unknown): void }[] = [];
const request = () =>
  new Promise<Answer | null>((answer, fail) => {
    asked.push({ answer, fail });
  });

const read = ({ items }: Answer) => ({ items: readList(items) });
const options = { name: 'Test', lifetime: HOUR, empty: { items: [] as string[] }, request, read };
const usePlayers = createServerStore({ ...options, keys: { data: 'qabs.settings', time: 'qabs.timestamp' } });
const useEveryones = createServerStore({
  ...options,
  keys: { data: 'tabbar.settings', time: 'tabbar.timestamp' },
});

const initial = [usePlayers.getState(), useEveryones.getState()] as const;
const settle = () => new Promise(setImmediate);
const shown = (store = usePlayers) => store.getState().items;
const stored = (name: string) => seam.state.stored.get(`${name}.settings`);
const store = (name: string, text: string, age: number) => {
  seam.state.stored.set(`${name}.settings`, text);
  seam.state.stored.set(`${name}.timestamp`, String(Date.now() - age));
};

beforeEach(async () => {
  // Loads of the test before end with it.
  for (const { answer } of asked) answer(null);
  jest.spyOn(console, 'error').mockImplementation();
  await settle();
  asked = [];
  registerSession(session);
  usePlayers.setState(initial[0], true);
  useEveryones.setState(initial[1], true);
  seam.reset();
});

async function signOut() {
  epoch += 1;
  await tellFollowers('onEnded');
  askAgain();
}

test.each([
  ['nothing', undefined, 0, [], 1],
  ['a new copy', '{"items":["old"]}', HOUR - 1_000, ['old'], 0],
  ['an old copy', '{"items":["old"]}', HOUR, ['old'], 1],
  ['a copy of a clock that was ahead', '{"items":["old"]}', -2 * HOUR, ['old'], 1],
  ['a copy with holes', '{"items":["old",null]}', 0, ['old'], 0],
  ['a damaged copy', '{', 0, [], 1],
  ['a copy of something else', '5', 0, [], 1],
])('with %s on the device', async (_, text, age, atOnce, requests) => {
  if (text) store('qabs', text, age);
  const load = usePlayers.getState().loadWithCache();
  expect(shown()).toEqual(atOnce);
  expect(asked).toHaveLength(requests);
  expect(usePlayers.getState().loading).toBe(requests > 0);
  if (text && atOnce.length === 0) expect(seam.state.stored.size).toBe(0);
  asked[0]?.answer({ items: ['new', null] });
  await load;
  expect(shown()).toEqual(requests > 0 ? ['new'] : atOnce);
  expect(usePlayers.getState()).toMatchObject({ loading: false, error: false });
  await usePlayers.getState().loadWithCache();
  expect(asked).toHaveLength(requests);
});

test.each([
  ['a lost connection', new TypeError('Network request failed')],
  ['an answer without its root', null],
])('%s keeps what is shown and stored, and is retried', async (_, outcome) => {
  store('qabs', '{"items":["old"]}', 2 * HOUR);
  const load = usePlayers.getState().refetch();
  const joined = usePlayers.getState().refetch();
  expect(asked).toHaveLength(1);
  if (outcome) asked[0]?.fail(outcome);
  else asked[0]?.answer(outcome);
  await Promise.all([load, joined]);
  expect(stored('qabs')).toBe('{"items":["old"]}');
  expect(usePlayers.getState()).toMatchObject({ loading: false, error: true });
  askAgain();
  expect(usePlayers.getState()).toMatchObject({ loading: false, error: true });
  // Only a retry by the player shows the loading state again.
  void usePlayers.getState().refetch();
  expect(usePlayers.getState()).toMatchObject({ loading: true, error: false });
  asked[1]?.answer({ items: ['new'] });
  await settle();
  expect(usePlayers.getState()).toMatchObject({ items: ['new'], error: false });
  askAgain();
  expect(asked).toHaveLength(2);
});

test('a larger request brings the data too: it is sent once, and a list that is missing from the answer stays', async () => {
  store('qabs', '{"items":["old"]}', 2 * HOUR);
  expect(usePlayers.getState().showCopy()).toBe(false);
  expect(shown()).toEqual(['old']);
  for (const [answer, items] of [
    [{ items: null }, ['old']],
    [{ items: ['new'] }, ['new']],
  ] as const) {
    const larger = usePlayers.getState().loadFrom(async () => ({ items: answer.items && [...answer.items] }));
    await Promise.all([larger, usePlayers.getState().loadWithCache()]);
    expect(shown()).toEqual(items);
    expect(stored('qabs')).toBe(JSON.stringify({ items }));
  }
  expect(asked).toEqual([]);
  expect(usePlayers.getState().showCopy()).toBe(true);
});

test('a player’s data is removed with his session, and a late answer never reaches the next player', async () => {
  void usePlayers.getState().loadWithCache();
  asked[0]?.answer({ items: ['his'] });
  await settle();
  void usePlayers.getState().refetch();
  await signOut();
  expect(shown()).toEqual([]);
  expect(asked).toHaveLength(3);
  asked[2]?.answer({ items: ['for the visitor'] });
  asked[1]?.answer({ items: ['his, late'] });
  await settle();
  expect(shown()).toEqual(['for the visitor']);

  epoch += 1;
  await tellFollowers('onSignedIn');
  expect(shown()).toEqual(['for the visitor']);
  asked[3]?.answer({ items: ['for the next'] });
  await settle();
  expect(shown()).toEqual(['for the next']);
  expect(stored('qabs')).toContain('for the next');
});

test('shared data stays, and a load that was cancelled by the end of a session is repeated', async () => {
  store('tabbar', '{"items":["old"]}', 2 * HOUR);
  void useEveryones.getState().loadWithCache();
  asked[0]?.fail(new SessionExpiredError());
  await settle();
  await signOut();
  expect(shown(useEveryones)).toEqual(['old']);
  asked[1]?.answer({ items: ['new'] });
  await settle();
  expect(shown(useEveryones)).toEqual(['new']);
  expect(seam.state.reports).toEqual([]);
});

test('a full device keeps the old copy with its own time, and the new answer is shown', async () => {
  store('qabs', '{"items":["old"]}', 2 * HOUR);
  const before = new Map(seam.state.stored);
  seam.state.isFull = true;
  void usePlayers.getState().loadWithCache();
  asked[0]?.answer({ items: ['new'] });
  await settle();
  expect(shown()).toEqual(['new']);
  expect(seam.state.stored).toEqual(before);
});

test('data by key: one request each, and a second one only if the first does not serve it', async () => {
  const limits: [string, number][] = [];
  const useByKey = createKeyedServerStore({
    name: 'Test',
    field: 'categories',
    keysOf: (slug) => ({
      data: `gamesByCategory.v4.${slug}.settings`,
      time: `gamesByCategory.v4.${slug}.timestamp`,
    }),
    empty: { limit: 10 },
    async request(_, slug, limit: number) {
      limits.push([slug, limit]);
      return { limit };
    },
    read: ({ limit }) => ({ limit }),
    isServed: (held, limit) => held.limit >= limit,
  });
  const { loadWithCache, refetch } = useByKey.getState();
  await Promise.all([
    loadWithCache('', 10),
    loadWithCache('slots', 10),
    refetch('slots', 10),
    refetch('slots', 45),
    loadWithCache('live', 10),
  ]);
  expect(limits).toEqual([
    ['slots', 10],
    ['live', 10],
    ['slots', 45],
  ]);
  const { slots, live } = useByKey.getState().categories;
  expect([slots?.limit, live?.limit]).toEqual([45, 10]);
  await refetch('slots', 10);
  expect(useByKey.getState().categories.live).toBe(live);
});
