import { seam } from '@test/seam';
import { apolloClient, watchRecovery } from '.';
import {
  GetMaintenanceStatusDocument,
  HelpCenterDocument,
  TickerDocument,
} from './content/generated/documents';

const offline = { isConnected: false, isInternetReachable: false };
const online = { isConnected: true, isInternetReachable: true };
let isServerThere: boolean;
let requests: number;
let now = Date.now();

beforeEach(() => {
  // What failed in the test before is long ago.
  now += 24 * 3_600_000;
  jest.useFakeTimers({ now });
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

/** Answers each operation in its own way, and returns the names of those that are sent. */
function serve(answers: Record<string, () => Response | Promise<Response>>): string[] {
  const sent: string[] = [];
  globalThis.fetch = (async (_: string, { body }: RequestInit) => {
    const { operationName } = JSON.parse(String(body));
    sent.push(operationName);
    return answers[operationName]?.();
  }) as unknown as typeof fetch;
  return sent;
}
const never = () => new Promise<Response>(() => {});
const unavailable = () => new Response('', { status: 503 });
const answered = () =>
  new Response('{"data":{"ticker":null}}', { headers: { 'content-type': 'application/json' } });
const askForTicker = () => apolloClient.query({ query: TickerDocument, fetchPolicy: 'network-only' });

test('while others are answered, a query that never is does not bring back each minute all that has failed', async () => {
  const stopWatching = watchRecovery();
  const sent = serve({ GetMaintenanceStatus: unavailable, HelpCenter: never, Ticker: answered });
  const failing = [GetMaintenanceStatusDocument, HelpCenterDocument].map((query) =>
    apolloClient.watchQuery<unknown>({ query, fetchPolicy: 'network-only' }).subscribe({ error() {} }),
  );
  const poll = setInterval(askForTicker, 10_000);
  await jest.advanceTimersByTimeAsync(3_600_000);
  sent.length = 0;
  await jest.advanceTimersByTimeAsync(3_600_000);
  const tries = sent.filter((name) => name === 'GetMaintenanceStatus');
  expect(tries.length).toBeGreaterThan(10);
  expect(tries.length).toBeLessThan(30);
  clearInterval(poll);
  for (const subscription of failing) subscription.unsubscribe();
  stopWatching();
});

test('after a silence that the phone did not notice, the first answer brings back what failed in it', async () => {
  const stopWatching = watchRecovery();
  serve({ GetMaintenanceStatus: never });
  const failing = apolloClient
    .watchQuery({ query: GetMaintenanceStatusDocument, fetchPolicy: 'network-only' })
    .subscribe({ error() {} });
  // Its fourth try has just timed out, and the next one is half a minute away.
  await jest.advanceTimersByTimeAsync(250_000);
  const sent = serve({ GetMaintenanceStatus: never, Ticker: answered });
  await jest.advanceTimersByTimeAsync(1_000);
  expect(sent).toEqual([]);
  await askForTicker();
  expect(sent).toEqual(['Ticker', 'GetMaintenanceStatus']);
  failing.unsubscribe();
  stopWatching();
});
