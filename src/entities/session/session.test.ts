import { accessToken } from '@test/accessToken';
import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { apolloClient } from '@/shared/api';
import { type LoggedRequest, useRequestLog } from '@/shared/api/requestLog';
import { secureStore } from '@/shared/platform/secureStore';
import { followSession } from '@/shared/session';
import { showToastWarning } from '@/shared/ui';
import { useAuth } from '.';
import { StartSessionDocument } from './api/session.federated';
import { performLogout } from './logout';
import { initialSession } from './sessionMachine';
import { useSessionLifecycle } from './useSessionLifecycle';

jest.mock('@/shared/ui/toast', () => ({ showToastWarning: jest.fn() }));

/** The server: what it was sent, and how it answers each operation. */
type Answer = { data?: object; errors?: object[] } | Error;
type Request = { operation: string; token: string | undefined; variables: Record<string, string> };
const requests: Request[] = [];
const answers: Record<string, (request: Request) => Answer | Promise<Answer>> = {};

const refusal = (key: string, more = {}): Answer => ({
  errors: [{ message: 'No', extensions: { key, ...more } }],
});
const sent = (operation: string) => requests.filter((request) => request.operation === operation);
const operations = () => requests.map(({ operation }) => operation);

/** A request as features send them; gives its outcome. */
const ask = () =>
  apolloClient.mutate({ mutation: StartSessionDocument }).then(
    () => 'answered',
    (failure) => failure.name as string,
  );

/** Runs all timers that are due within the time. */
const within = async <T>(ms: number, work: Promise<T>) => {
  await jest.advanceTimersByTimeAsync(ms);
  return work;
};

const oldToken = () => accessToken(100, { number: 'old' });
const newToken = () => accessToken(3_600, { number: 'new' });

/** A player whose token is older than its grace. */
async function beSignedIn(token = newToken()) {
  await useAuth.getState().setTokenAfterAuth(token, 'refresh-old');
  await jest.advanceTimersByTimeAsync(61_000);
  return token;
}

const ended = jest.fn();
followSession({ onEnded: ended });

beforeEach(() => {
  jest.useFakeTimers();
  ended.mockClear();
  jest.mocked(showToastWarning).mockClear();
  requests.length = 0;
  Object.assign(answers, {
    RefreshToken: () => ({
      data: { refreshToken: { accessToken: newToken(), refreshToken: 'refresh-new' } },
    }),
    StartSession: () => ({ data: { startSession: { sessionId: 'stretch-1' } } }),
    EndSession: () => ({ data: { endSession: { success: true } } }),
    Logout: () => ({ data: { logout: { success: true } } }),
  });
  const serve = async (
    _url: string,
    { headers, body }: { headers: Record<string, string>; body: string },
  ) => {
    const { operationName, variables } = JSON.parse(body);
    const request = {
      operation: operationName,
      token: headers.authorization?.slice('Bearer '.length),
      variables,
    };
    requests.push(request);
    const answer = (await answers[operationName]?.(request)) ?? {};
    if (answer instanceof Error) throw answer;
    return new Response(JSON.stringify(answer), { headers: { 'content-type': 'application/json' } });
  };
  globalThis.fetch = serve as unknown as typeof fetch;
  useAuth.setState({ ...initialSession, epoch: useAuth.getState().epoch });
});

test('an expiring token is refreshed once for all waiting requests', async () => {
  const old = await beSignedIn(oldToken());
  await within(1_000, Promise.all(Array.from({ length: 10 }, ask)));

  expect(sent('RefreshToken')).toEqual([
    expect.objectContaining({
      token: old,
      variables: expect.objectContaining({ refreshToken: 'refresh-old' }),
    }),
  ]);
  const { accessToken: present } = useAuth.getState();
  expect(sent('StartSession').map(({ token }) => token)).toEqual(Array(10).fill(present));
  expect(present).not.toBe(old);
});

test('a token that the server refuses is refreshed and the request sent again', async () => {
  const old = await beSignedIn();
  answers.StartSession = ({ token }) =>
    token === old
      ? refusal('common.errors.access_token_expired')
      : { data: { startSession: { sessionId: 'stretch-1' } } };
  await expect(within(1_000, Promise.all([ask(), ask()]))).resolves.toEqual(['answered', 'answered']);
  expect(sent('RefreshToken')).toHaveLength(1);
});

test.each<[string, Answer]>([
  ['finds no answer', new TypeError('Network request failed')],
  ['is told to wait', refusal('unknown', { retryAfter: 5 })],
])('a refresh that %s signs nobody out: requests leave with the old token', async (_, answer) => {
  const old = await beSignedIn(oldToken());
  answers.RefreshToken = () => answer;
  await expect(within(5_000, ask())).resolves.toBe('answered');
  expect(sent('StartSession')).toMatchObject([{ token: old }]);
  expect(useAuth.getState()).toMatchObject({ isAuth: true, accessToken: old, refreshToken: 'refresh-old' });
  expect(seam.state.secrets.size).toBe(1);
});

test('without a network no refresh is sent, and nobody is signed out', async () => {
  await beSignedIn(oldToken());
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  answers.StartSession = () => new TypeError('Network request failed');
  await expect(within(5_000, ask())).resolves.toBe('TypeError');
  expect(operations()).toEqual(['StartSession']);
  expect(useAuth.getState().isAuth).toBe(true);
  expect(seam.state.secrets.size).toBe(1);
});

test.each([
  [12, 'answered'],
  [25, 'answered'],
  [40, 'TypeError'],
])(
  'a refresh answered after %i s keeps the session, although its repeats are refused',
  async (s, outcome) => {
    await beSignedIn(oldToken());
    const { RefreshToken } = answers;
    answers.RefreshToken = async (request) => {
      // The server takes each token once.
      if (sent('RefreshToken').length > 1) return refusal('pam.errors.invalid_token');
      await new Promise((resolve) => setTimeout(resolve, s * 1_000));
      return RefreshToken?.(request) ?? {};
    };
    await expect(within(s * 1_000 + 100, ask())).resolves.toBe(outcome);
    expect(sent('RefreshToken')).toHaveLength(2);
    expect(useAuth.getState()).toMatchObject({ isAuth: true, refreshToken: 'refresh-new' });
  },
);

test('a refresh that is refused for good ends the session quietly', async () => {
  await beSignedIn(oldToken());
  answers.RefreshToken = () => refusal('pam.errors.user_self_excluded');
  await expect(within(1_000, Promise.all([ask(), ask()]))).resolves.toEqual(
    Array(2).fill('SessionExpiredError'),
  );

  expect(useAuth.getState()).toMatchObject({ isAuth: false, accessToken: undefined });
  expect(seam.state.secrets.size).toBe(0);
  expect(ended).toHaveBeenCalledTimes(1);
  // The next visitor is not taken for this player.
  expect(seam.state.events.filter(([service]) => service === 'appMetrica')).toEqual([['appMetrica', 'user']]);
  expect(seam.state.reports).toEqual([
    {
      error: expect.objectContaining({
        name: 'ForcedLogoutError',
        message: 'Forced logout: user_restricted',
      }),
      context: {
        level: 'info',
        fingerprint: ['forced-logout', 'user_restricted'],
        tags: {
          reason: 'user_restricted',
          trigger: 'proactive',
          expected: 'true',
          errorKey: 'pam.errors.user_self_excluded',
        },
      },
    },
  ]);
});

describe('a revoked session', () => {
  test('signs out with one toast and one report, however many requests are refused', async () => {
    await beSignedIn();
    answers.StartSession = () => refusal('common.errors.session_revoked', { code: 'AUTH' });
    await within(1_000, Promise.all([ask(), ask(), ask()]));

    expect(jest.mocked(showToastWarning).mock.calls).toEqual([['Your session has been terminated']]);
    expect(useAuth.getState().isAuth).toBe(false);
    expect(seam.state.secrets.size).toBe(0);
    expect(ended).toHaveBeenCalledTimes(1);
    expect(seam.state.reports).toMatchObject([
      { context: { tags: { reason: 'session_revoked', errorKey: 'common.errors.session_revoked' } } },
    ]);
  });

  test('does not sign out the player who has signed in since', async () => {
    await beSignedIn();
    answers.StartSession = async () => {
      await new Promise((resolve) => setTimeout(resolve, 1_000));
      return refusal('common.errors.session_revoked', { code: 'AUTH' });
    };
    const late = ask();
    await jest.advanceTimersByTimeAsync(500);
    await useAuth.getState().logout();
    await useAuth.getState().setTokenAfterAuth(newToken(), 'refresh-other');
    await within(1_000, late);
    expect(useAuth.getState()).toMatchObject({ isAuth: true, refreshToken: 'refresh-other' });
  });
});

describe('a logout by the player', () => {
  const forcedLogout = expect.objectContaining({
    error: expect.objectContaining({ name: 'ForcedLogoutError' }),
  });

  test('ends the session on the server with a valid token', async () => {
    const old = await beSignedIn(oldToken());
    useAuth.getState().setSessionId('stretch-1');
    await within(1_000, performLogout());

    expect(operations()).toEqual(['RefreshToken', 'EndSession', 'Logout']);
    expect(sent('Logout')[0]?.token).not.toBe(old);
    expect(useAuth.getState()).toMatchObject({ isAuth: false, sessionId: undefined });
    expect(seam.state.secrets.size).toBe(0);
    expect(ended).toHaveBeenCalledTimes(1);
  });

  test('succeeds when the server does not answer and the secure store does not forget', async () => {
    await beSignedIn();
    answers.Logout = () => new Promise(() => {});
    jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('locked'));
    await within(10_000, performLogout());

    expect(useAuth.getState().isAuth).toBe(false);
    expect(ended).toHaveBeenCalledTimes(1);
    expect(seam.state.reports).toMatchObject([{ error: { message: 'locked' } }]);
  });

  test.each([
    ['EndSession', 3_000],
    ['RefreshToken', 5_000],
  ])('is told to the server although %s takes long, and is no forced one', async (operation, ms) => {
    await beSignedIn(operation === 'RefreshToken' ? oldToken() : newToken());
    useAuth.getState().setSessionId('stretch-1');
    const refused = refusal('common.errors.session_revoked');
    const late = (answer: Answer) => () =>
      new Promise<Answer>((resolve) => setTimeout(resolve, ms + 500, answer));
    Object.assign(answers, { [operation]: late(refused), Logout: late({}) });
    const end = performLogout();
    await jest.advanceTimersByTimeAsync(ms - 100);
    expect(sent('Logout')).toHaveLength(0);
    await jest.advanceTimersByTimeAsync(200);
    expect(sent('Logout')).toHaveLength(1);
    await within(10_000, end);
    expect(useAuth.getState().isAuth).toBe(false);
    expect(showToastWarning).not.toHaveBeenCalled();
    expect(seam.state.reports).not.toContainEqual(forcedLogout);
  });

  test('leaves no token on a full device', async () => {
    await beSignedIn();
    seam.state.isFull = true;
    jest.spyOn(secureStore, 'write').mockRejectedValue(new Error('full'));
    await within(1_000, performLogout());
    expect(useAuth.getState().isAuth).toBe(false);
    expect(seam.state.secrets.size).toBe(0);
    expect(await useAuth.getState().loadToken()).toBe(false);
  });

  test('that waits for the network does not affect the next player', async () => {
    await beSignedIn();
    useAuth.getState().setSessionId('stretch-1');
    answers.EndSession = () => new Promise((resolve) => setTimeout(resolve, 5_000, {}));
    const farewell = performLogout();
    await jest.advanceTimersByTimeAsync(1_000);
    await useAuth.getState().logout();
    await useAuth.getState().setTokenAfterAuth(newToken(), 'refresh-other');
    await within(10_000, farewell);
    expect(useAuth.getState()).toMatchObject({ isAuth: true, refreshToken: 'refresh-other' });
    expect(sent('Logout')).toEqual([]);
  });
});

test('a server session ends in the background and a new one begins on return', async () => {
  const { unmount } = renderHook(useSessionLifecycle);
  await act(() => beSignedIn());
  for (const state of ['background', 'active'] as const) {
    act(() => seam.setAppState(state));
    await jest.advanceTimersByTimeAsync(100);
  }
  const stretches = operations().filter((name) => name.endsWith('Session'));
  expect(stretches).toEqual(['StartSession', 'EndSession', 'StartSession']);
  unmount();
});

test.each<[string, () => unknown]>([
  ['a logout', () => performLogout()],
  ['a session that expires', () => useAuth.getState().expireSession()],
  ['a sign-in over a session', () => useAuth.getState().setTokenAfterAuth(newToken(), 'refresh-other')],
  [
    'a start that finds the tokens lost',
    async () => {
      useAuth.setState(initialSession);
      seam.state.secrets.clear();
      await useAuth.getState().initialLoad();
    },
  ],
  [
    'a sign-in after the tokens could not be read',
    () => {
      useAuth.setState(initialSession);
      return useAuth.getState().setTokenAfterAuth(newToken(), 'refresh-other');
    },
  ],
])("%s ends everything that was the player's, of modules that never loaded too", async (_, end) => {
  await beSignedIn();
  const everyones = ['deviceId', 'tabbar.settings'];
  for (const key of [...everyones, 'homeV2.federated.v4', 'searchHistory']) seam.state.stored.set(key, 'x');
  useRequestLog.setState({ requests: [{ id: 1 } as LoggedRequest] });
  seam.state.hasWebData = true;
  await within(1_000, Promise.resolve(end()));
  const left = [...seam.state.stored].flatMap(([key, value]) => (value === 'x' ? [key] : []));
  expect(left).toEqual(everyones);
  expect(useRequestLog.getState().requests).toEqual([]);
  expect(seam.state.hasWebData).toBe(false);
});
