import { seam } from '@test/seam';
import { apolloClient, watchRecovery } from '.';
import { GetMaintenanceStatusDocument, TickerDocument } from './content/generated/documents';

const offline = { isConnected: false, isInternetReachable: false };
const online = { isConnected: true, isInternetReachable: true };
let isServerThere: boolean;
let requests: number;

beforeEach(() => {
  jest.useFakeTimers();
  isServerThere = false;
  requests = 0;
  globalThis.fetch = (async () => {
    requests += 1;
    if (!isServerThere) throw new TypeError('Network request failed');
    const data = { maintenanceStatus: null };
    return new Response(JSON.stringify({ data }), { headers: { 'content-type': 'application/json' } });
  }) as unknown as typeof fetch;
});

test.each<[string, () => unknown]>([
  [
    'the network returns',
    () => {
      seam.setNetwork(offline);
      seam.setNetwork(online);
    },
  ],
  [
    'the application comes back to the front',
    () => {
      seam.setAppState('background');
      seam.setAppState('active');
    },
  ],
  [
    'time passes, since nobody may say that the server is there again',
    () => jest.advanceTimersByTimeAsync(60_000),
  ],
])('a failed query on screen is retried when %s', async (_, happen) => {
  const stopWatching = watchRecovery();
  const query = apolloClient.watchQuery({ query: GetMaintenanceStatusDocument, fetchPolicy: 'network-only' });
  const subscription = query.subscribe({ error() {} });
  await jest.advanceTimersByTimeAsync(4_000);
  expect(query.getCurrentResult().error).toBeDefined();

  isServerThere = true;
  await happen();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(query.getCurrentResult()).not.toHaveProperty('error');
  expect(query.getCurrentResult().loading).toBe(false);
  const asked = requests;
  await jest.advanceTimersByTimeAsync(600_000);
  expect(requests).toBe(asked);
  subscription.unsubscribe();
  stopWatching();
});

test('what fails for hours is asked for ever more rarely, and what fails meanwhile within a minute', async () => {
  const stopWatching = watchRecovery();
  const watch = (query: typeof GetMaintenanceStatusDocument | typeof TickerDocument) =>
    apolloClient.watchQuery<unknown>({ query, fetchPolicy: 'network-only' }).subscribe({ error() {} });
  const lasting = watch(GetMaintenanceStatusDocument);
  await jest.advanceTimersByTimeAsync(3_600_000);
  requests = 0;
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(requests).toBeGreaterThan(10);
  expect(requests).toBeLessThan(30);

  const next = watch(TickerDocument);
  await jest.advanceTimersByTimeAsync(5_000);
  requests = 0;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requests).toBeGreaterThan(0);
  lasting.unsubscribe();
  next.unsubscribe();
  stopWatching();
});

test('a query that was running when the player came back, and then fails, is retried at once', async () => {
  const stopWatching = watchRecovery();
  const { fetch } = globalThis;
  globalThis.fetch = (...request) => {
    // Its last try is the last to fail.
    isServerThere = requests >= 3;
    return fetch(...request);
  };
  const query = apolloClient.watchQuery({ query: GetMaintenanceStatusDocument, fetchPolicy: 'network-only' });
  const subscription = query.subscribe({ error() {} });
  await jest.advanceTimersByTimeAsync(100);
  seam.setAppState('background');
  seam.setAppState('active');
  await jest.advanceTimersByTimeAsync(3_000);
  expect(requests).toBe(4);
  expect(query.getCurrentResult()).toMatchObject({ loading: false, data: { maintenanceStatus: null } });
  subscription.unsubscribe();
  stopWatching();
});
