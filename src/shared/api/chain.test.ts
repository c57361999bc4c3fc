import type { DocumentNode, OperationVariables } from '@apollo/client';
import { seam } from '@test/seam';
import { registerSession, type SessionPort } from '@/shared/session';
import { apolloClient, renewQueries } from './apolloClient';
import { SessionExpiredError } from './authErrors';
import {
  BannersByIdDocument,
  GetMaintenanceStatusDocument,
  TickerDocument,
} from './content/generated/documents';
import { CommonGraphQLErrorKey } from './errorKeys';
import {
  CreateDepositAsyncDocument,
  DepositPaymentMethodsDocument,
  FavoritesDocument,
  GetCasinoBetsDocument,
  RefreshTokenDocument,
  ToggleFavoriteDocument,
  VerifyPasswordDocument,
  WinnersTableDocument,
} from './federated/generated/documents';
import { holdQueriesUntil } from './links/firstScreenLink';

type Answer =
  | {
      status?: number;
      data?: unknown;
      errors?: { message?: string; path?: unknown[]; extensions?: object }[];
    }
  | Error;

const ok: Answer = { data: { getFavoritesv2: { __typename: 'Favorites', favorites: [7] } } };
const withKey = (...keys: string[]): Answer => ({
  errors: keys.map((key) => ({ message: 'No', extensions: { key, code: 'AUTH' } })),
});
const withCode = (...codes: string[]): Answer => ({
  errors: codes.map((code) => ({ message: 'No', extensions: { code } })),
});
const status = (code: number): Answer => ({ status: code });
const noNetwork = new Error('fetch failed: Unable to resolve host');
const { ACCESS_TOKEN_EXPIRED, SESSION_REVOKED } = CommonGraphQLErrorKey;

/** What the network would have seen, and what it answers, one after another. */
const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const sent = () =>
  fetchMock.mock.calls.map(([url, { headers, body }]) => ({
    url,
    headers: headers as Record<string, string>,
    body: JSON.parse(String(body)),
  }));

function answerWith(...answers: Answer[]) {
  for (const answer of answers) {
    fetchMock.mockImplementationOnce(async () => {
      if (answer instanceof Error) throw answer;
      const { status = 200, ...body } = answer;
      return new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
    });
  }
}

const port = {
  epoch: jest.fn(() => 1),
  getRequestAccessToken: jest.fn<Promise<string | undefined>, [string, number]>(),
  recoverFromAuthError: jest.fn<Promise<boolean>, [string | undefined, number]>(),
  forceLogoutOnSessionRevoked: jest.fn(async () => {}),
} satisfies SessionPort;

/** Sends the operation and runs all timers; returns the data or the failure. */
async function send(
  document: DocumentNode,
  variables: OperationVariables = {},
  context = {},
): Promise<unknown> {
  const definition = document.definitions[0];
  const isQuery = definition?.kind === 'OperationDefinition' && definition.operation === 'query';
  const request = isQuery
    ? apolloClient.query({ query: document, variables, context, fetchPolicy: 'no-cache' })
    : apolloClient.mutate({ mutation: document, variables, context, fetchPolicy: 'no-cache' });
  const outcome = request.then(
    ({ data }) => data,
    (failure) => failure,
  );
  await jest.advanceTimersByTimeAsync(10_000);
  return outcome;
}

const failureName = (outcome: unknown) => (outcome instanceof Error ? outcome.name : 'data');

beforeEach(() => {
  jest.useFakeTimers();
  fetchMock.mockReset();
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  jest.resetAllMocks();
  port.epoch.mockReturnValue(1);
  port.forceLogoutOnSessionRevoked.mockResolvedValue();
  port.getRequestAccessToken.mockImplementation(async (name) =>
    name === 'RefreshToken' ? undefined : 'token-1',
  );
  registerSession(port);
});

test('each operation goes to its endpoint, with the headers of this device and player', async () => {
  answerWith(ok, { data: { maintenanceStatus: null } });
  await send(FavoritesDocument);
  await send(GetMaintenanceStatusDocument);

  const [federated, main] = sent();
  expect(federated?.url).toBe('http://api-v2.localhost:4000/graphql');
  expect(federated?.body).toEqual({
    operationName: 'Favorites',
    variables: {},
    query: expect.not.stringContaining('@federated'),
  });
  expect(federated?.headers).toMatchObject({
    'user-agent': 'WebView/1; Android 14; Phone; en-US; Screen/2340x1080; CorvanoCustomApp/1.2.3',
    origin: 'http://localhost:4000',
    authorization: 'Bearer token-1',
  });
  expect(main?.url).toBe('http://api.localhost:4000/graphql');
  expect(main?.headers).toEqual(federated?.headers);
  expect(FavoritesDocument.definitions[0]).toHaveProperty('directives.length', 1);
});

test('until the first screen is rendered, only its own queries and mutations are sent', async () => {
  let noteDrawn = () => {};
  holdQueriesUntil(
    new Promise<void>((resolve) => {
      noteDrawn = resolve;
    }),
  );
  answerWith(ok, { data: { maintenanceStatus: null } }, ok);
  const menu = send(FavoritesDocument);
  await send(GetMaintenanceStatusDocument, {}, { isForFirstScreen: true });
  await send(ToggleFavoriteDocument, { gameId: 1 });
  const names = () => sent().map(({ body }) => body.operationName);
  expect(names()).toEqual(['GetMaintenanceStatus', 'ToggleFavorite']);

  noteDrawn();
  await menu;
  expect(names()).toEqual(['GetMaintenanceStatus', 'ToggleFavorite', 'Favorites']);
});

test.each([
  ['a token that was renewed', [withKey(ACCESS_TOKEN_EXPIRED), ok], true, 2, 'data'],
  ['a token that could not be renewed', [withKey(ACCESS_TOKEN_EXPIRED)], false, 1, 'CombinedGraphQLErrors'],
  [
    'a renewed token that is refused again',
    [withKey(ACCESS_TOKEN_EXPIRED), withKey(ACCESS_TOKEN_EXPIRED)],
    true,
    2,
    'CombinedGraphQLErrors',
  ],
])('%s: the request is sent again at most once', async (_, answers, isRecovered, times, outcome) => {
  port.recoverFromAuthError.mockImplementation(async () => {
    port.getRequestAccessToken.mockResolvedValue('token-2');
    return isRecovered;
  });
  answerWith(...answers);

  expect(failureName(await send(FavoritesDocument))).toBe(outcome);
  expect(sent().map(({ url, headers }) => [url, headers.authorization])).toEqual(
    ['Bearer token-1', 'Bearer token-2'].slice(0, times).map((token) => [sent()[0]?.url, token]),
  );
  expect(port.recoverFromAuthError.mock.calls).toEqual([['token-1', 1]]);
});

test('a revoked session signs out the session of the request, also when the token has expired', async () => {
  answerWith(withKey(ACCESS_TOKEN_EXPIRED, SESSION_REVOKED));
  const request = send(FavoritesDocument);
  port.epoch.mockReturnValue(2);

  expect(failureName(await request)).toBe('CombinedGraphQLErrors');
  expect(port.forceLogoutOnSessionRevoked).toHaveBeenCalledWith([expect.anything(), expect.anything()], 1);
  expect(port.recoverFromAuthError).not.toHaveBeenCalled();
});

test('the token refresh carries the caller’s own token and is never repeated', async () => {
  answerWith(withKey(ACCESS_TOKEN_EXPIRED));
  const context = { headers: { Authorization: 'Bearer old' } };
  await send(RefreshTokenDocument, { deviceId: 'd', refreshToken: 'r' }, context);

  expect(sent().map(({ headers }) => headers.authorization)).toEqual(['Bearer old']);
  expect(port.recoverFromAuthError).not.toHaveBeenCalled();
});

test('a request whose session has ended is not sent, and not reported', async () => {
  port.getRequestAccessToken.mockRejectedValue(new SessionExpiredError());

  expect(await send(FavoritesDocument)).toBeInstanceOf(SessionExpiredError);
  expect(fetchMock).not.toHaveBeenCalled();
  expect(seam.state.reports).toEqual([]);
});

test.each([true, false])(
  'a change of session repeats what a screen waits for, cancels other queries unreported and lets mutations continue (%s)',
  async (forgetAnswers) => {
    renewQueries({ forgetAnswers: true });
    fetchMock.mockImplementation(() => new Promise(() => {}));
    const show = jest.fn();
    const screen = apolloClient.watchQuery({ query: FavoritesDocument }).subscribe(show);
    const inBackground = send(GetMaintenanceStatusDocument);
    const change = send(ToggleFavoriteDocument, { gameId: 1 });
    await jest.advanceTimersByTimeAsync(0);
    expect(fetchMock).toHaveBeenCalledTimes(3);

    answerWith(ok);
    port.getRequestAccessToken.mockResolvedValue('token-2');
    renewQueries({ forgetAnswers });
    expect(await inBackground).toBeInstanceOf(SessionExpiredError);
    expect(await Promise.race([change, 'on its way'])).toBe('on its way');
    expect(show.mock.calls.flatMap(([{ error }]) => error ?? [])).toEqual([]);
    expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ loading: false, data: ok.data }));
    expect(sent().map(({ headers }) => headers.authorization)).toEqual([
      ...Array(3).fill('Bearer token-1'),
      'Bearer token-2',
    ]);
    expect(seam.state.reports).toEqual([]);
    screen.unsubscribe();
  },
);

test('after minutes in the background a change gets the answer that came meanwhile, and a query is sent again', async () => {
  let arrive = () => {};
  fetchMock
    .mockImplementationOnce(
      () => new Promise((resolve) => (arrive = () => resolve(new Response(JSON.stringify(ok))))),
    )
    .mockImplementationOnce(() => new Promise(() => {}));
  const change = apolloClient.mutate({
    mutation: ToggleFavoriteDocument,
    variables: { gameId: 1 },
    fetchPolicy: 'no-cache',
  });
  const query = apolloClient.query({ query: FavoritesDocument, fetchPolicy: 'no-cache' });
  await jest.advanceTimersByTimeAsync(0);
  answerWith(ok);
  // No timer fires while the phone lets the application sleep.
  jest.setSystemTime(Date.now() + 300_000);
  await jest.advanceTimersByTimeAsync(30_000);
  arrive();
  expect((await change).data).toEqual(ok.data);
  expect((await query).data).toEqual(ok.data);
  expect(seam.state.reports).toEqual([]);
});

test('a screen that outlives the session sends nothing, and shows the data of later queries', async () => {
  const later = { data: { getFavoritesv2: { __typename: 'Favorites', favorites: [8] } } };
  renewQueries({ forgetAnswers: true });
  answerWith(ok, later);
  const show = jest.fn();
  const screen = apolloClient.watchQuery({ query: FavoritesDocument }).subscribe(show);
  await jest.advanceTimersByTimeAsync(0);
  renewQueries({ forgetAnswers: true });
  await jest.advanceTimersByTimeAsync(0);
  expect(fetchMock).toHaveBeenCalledTimes(1);

  void apolloClient.query({ query: FavoritesDocument });
  await jest.advanceTimersByTimeAsync(0);
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ data: later.data }));
  screen.unsubscribe();
});

test.each([
  ['a server that recovers', FavoritesDocument, [status(503), status(503), ok], 3, 'data'],
  ['a server that stays down', FavoritesDocument, [status(503), status(503), status(503)], 3, 'ServerError'],
  ['too many requests', FavoritesDocument, [status(429), ok], 2, 'data'],
  ['a refused request', FavoritesDocument, [status(400)], 1, 'ServerError'],
  ['a lost connection', FavoritesDocument, [noNetwork, ok], 2, 'data'],
  [
    'an internal error among others',
    FavoritesDocument,
    [withCode('X', 'INTERNAL_SERVER_ERROR'), ok],
    2,
    'data',
  ],
  ['a word of a proxy', FavoritesDocument, [{ errors: [{ message: 'upstream timeout' }] }, ok], 2, 'data'],
  ['a business error', FavoritesDocument, [withCode('X')], 1, 'CombinedGraphQLErrors'],
  ['a mutation', ToggleFavoriteDocument, [status(503)], 1, 'ServerError'],
  ['a mutation without an answer', ToggleFavoriteDocument, [noNetwork], 1, 'TypeError'],
])('retries only what may help: %s', async (_, document, answers, times, outcome) => {
  answerWith(...answers);

  expect(failureName(await send(document, { gameId: 1 }))).toBe(outcome);
  expect(fetchMock).toHaveBeenCalledTimes(times);
});

/** The data, with an error at the field that the server could not fill. */
const withGap = (path: string, data: unknown): Answer => ({
  data,
  errors: [
    {
      message: 'Down',
      path: path.split('.').map((step) => (/^\d+$/.test(step) ? Number(step) : step)),
      extensions: { code: 'INTERNAL_SERVER_ERROR' },
    },
  ],
});
const banner = (id: string, text: string | null = 'Play') => ({
  __typename: 'Banner',
  id,
  text,
  image: null,
});
const banners = (...bannersById: unknown[]) => ({ bannersById });
const methods = (method: object) => ({ getDepositPaymentMethods: { items: [method] } });
const bets = (...items: unknown[]) => ({ getCasinoBets: { items } });

test.each<[string, DocumentNode, string, object, object | undefined]>([
  ['a picture', BannersByIdDocument, 'bannersById.0.image', banners(banner('1')), banners(banner('1'))],
  [
    'the text of one entry',
    BannersByIdDocument,
    'bannersById.1.text',
    banners(banner('1'), banner('2', null), banner('3')),
    banners(banner('1'), banner('3')),
  ],
  ['one entry', BannersByIdDocument, 'bannersById.1.id', banners(banner('1'), null), banners(banner('1'))],
  ['the only entry', BannersByIdDocument, 'bannersById.0.id', banners(null), undefined],
  ['the list itself', BannersByIdDocument, 'bannersById', { bannersById: null }, undefined],
  [
    'the mask of a saved card',
    DepositPaymentMethodsDocument,
    'getDepositPaymentMethods.items.0.cards.0.maskedCard',
    methods({ cards: [{ maskedCard: null }] }),
    methods({ cards: [{ maskedCard: null }] }),
  ],
  [
    'a limit',
    DepositPaymentMethodsDocument,
    'getDepositPaymentMethods.items.0.minLimit',
    methods({ minLimit: null }),
    undefined,
  ],
  [
    'one of the bets',
    GetCasinoBetsDocument,
    'getCasinoBets.items.1.betId',
    bets({ betId: '1' }, null),
    undefined,
  ],
])('an answer without %s is used only where the operation can do without', async (_, ...given) => {
  const [document, path, data, used] = given;
  answerWith(...Array(3).fill(withGap(path, data)));
  const outcome = await send(document, { ids: [] });
  if (used) expect(outcome).toEqual(used);
  else expect(outcome).toMatchObject({ name: 'CombinedGraphQLErrors', data: undefined });
  expect(fetchMock).toHaveBeenCalledTimes(used ? 1 : 3);
  expect(seam.state.reports).toHaveLength(1);
});

test('a later answer keeps what it lacks from the one before, and a refused one changes nothing', async () => {
  const ticker = (tickerText: string | null, tickerColor: string | null) => ({
    ticker: { ticker: { mobile: { tickerText, enableTicker: true, tickerColor } } },
  });
  const read = async (answer: Answer) => {
    answerWith(...Array(3).fill(answer));
    const request = { query: TickerDocument, fetchPolicy: 'network-only', errorPolicy: 'all' } as const;
    const reply = apolloClient.query(request);
    await jest.advanceTimersByTimeAsync(10_000);
    fetchMock.mockReset();
    return [(await reply).data, apolloClient.readQuery({ query: TickerDocument })];
  };
  await read({ data: ticker('Hello', 'red') });
  const next = ticker('Good evening', 'red');
  expect(await read(withGap('ticker.ticker.mobile.tickerColor', ticker('Good evening', null)))).toEqual([
    next,
    next,
  ]);
  expect(await read(withGap('ticker.ticker.mobile.tickerText', ticker(null, 'blue')))).toEqual([
    undefined,
    next,
  ]);
});

test('an entry keeps what it had, and takes nothing from another one that had its id', async () => {
  const row = { __typename: 'WinnerTableRow', id: '1', slug: 'a', icon: null, providerIcon: null, bet: 1 };
  const [first, next] = ['10:00', '10:05'].map((time) => ({ ...row, time, name: 'A', coefficient: 9 }));
  const read = async (time: object | undefined, winnings: number | null) => {
    const items = [{ ...time, winnings }];
    const data = { winnersTable: { __typename: 'WinnersTableResponse', currency: 'EUR', items } };
    answerWith(winnings ? { data } : withGap('winnersTable.items.0.winnings', data));
    const reply = await apolloClient.query({
      query: WinnersTableDocument,
      variables: { mode: 'NOW_WIN' },
      fetchPolicy: 'network-only',
    });
    return reply.data?.winnersTable?.items?.[0]?.winnings;
  };
  await read(first, 500);
  expect(await read(first, null)).toBe(500);
  expect(await read(next, null)).toBeNull();
});

test('a request that its caller gave up is not repeated', async () => {
  const caller = new AbortController();
  fetchMock.mockImplementationOnce(async () => {
    caller.abort();
    throw noNetwork;
  });

  const failure = await send(FavoritesDocument, {}, { fetchOptions: { signal: caller.signal } });
  expect(failureName(failure)).toBe('AbortError');
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test.each([
  ['a query', FavoritesDocument, 30_000],
  ['a change', ToggleFavoriteDocument, 30_000],
  ['a query that was not answered before', FavoritesDocument, 60_000],
  ['the token’s refresh', GetCasinoBetsDocument, 30_000],
  ['money', CreateDepositAsyncDocument, 120_000],
])('a connection that died silently times out with all retries together: %s', async (what, document, ms) => {
  if (what.startsWith('the')) port.getRequestAccessToken.mockReturnValue(new Promise(() => {}));
  fetchMock.mockImplementation(() => new Promise(() => {}));
  const outcome = send(document, { gameId: 1 });
  const now = () => Promise.race([outcome, 'still waiting']);
  // `send` has waited for 10 seconds.
  await jest.advanceTimersByTimeAsync(ms - 10_001);
  expect(await now()).toBe('still waiting');
  await jest.advanceTimersByTimeAsync(1);
  expect(await now()).toEqual(new TypeError('Network request failed'));
});

const mainTags = {
  operationName: 'VerifyPassword',
  operationType: 'mutation',
  endpoint: 'http://api-v2.localhost:4000/graphql',
};

test.each([
  ['a business error', withCode('X'), {}, []],
  [
    'an internal error',
    withCode('INTERNAL_SERVER_ERROR'),
    {},
    [{ fingerprint: ['graphql', 'VerifyPassword', 'No'], tags: { ...mainTags, errorType: 'graphql_error' } }],
  ],
  [
    'an HTTP error',
    status(503),
    {},
    [
      {
        fingerprint: ['graphql', 'network', mainTags.endpoint, 'http-503'],
        tags: { ...mainTags, errorType: 'network_error' },
        extra: expect.objectContaining({ networkState: 'online', variableNames: ['password'] }),
      },
    ],
  ],
  ['a silent request', status(503), { suppressSentry: true }, []],
])('reports without the player’s values: %s', async (_, answer, context, reports) => {
  answerWith(answer);
  await send(VerifyPasswordDocument, { password: 'hunter2' }, context);

  expect(seam.state.reports.map((report) => report.context)).toMatchObject(reports);
  expect(JSON.stringify([seam.state.reports, seam.state.breadcrumbs])).not.toMatch(/hunter2|token-1/);
  expect(seam.state.spans).toEqual([expect.objectContaining({ name: 'VerifyPassword', ended: true })]);
});

test('a device without a network leaves a breadcrumb, no report', async () => {
  seam.setNetwork({ isConnected: true, isInternetReachable: false });
  answerWith(noNetwork);
  await send(ToggleFavoriteDocument, { gameId: 1 });

  expect(seam.state.reports).toEqual([]);
  expect(seam.state.breadcrumbs).toMatchObject([
    { category: 'graphql.network', data: { errorName: 'TypeError', offline: true } },
  ]);
});
