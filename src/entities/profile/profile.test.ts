import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { firebaseAnalytics } from '@/shared/platform/analytics';
import { type Profile, receiveSavedChange, useBalancePolling, useProfile, useProfilePolling } from '.';

const player = (more: Partial<Profile> = {}) =>
  ({ id: 7, userName: 'Rita', kycStatus: 'CONFIRMED', ...more }) as Profile;

/** Requests that wait for the test to answer them, in any order. */
const pending: { answer: (profile?: Profile) => Promise<void>; fail: (failure: Error) => Promise<void> }[] =
  [];
const query = jest.spyOn(apolloClient, 'query');
const settle = () => jest.advanceTimersByTimeAsync(0);

const { profile: _, ...initialState } = useProfile.getState();

beforeEach(() => {
  jest.useFakeTimers();
  pending.length = 0;
  useProfile.getState().clearProfile();
  useProfile.setState({ ...initialState, profile: null });
  query.mockReset();
  query.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        pending.push({
          answer(user) {
            resolve({ data: { profile: { user: user ?? null } } } as never);
            return settle();
          },
          fail(failure) {
            reject(failure);
            return settle();
          },
        });
      }),
  );
});

describe('loads that overlap', () => {
  test('the newest is kept when it comes first', async () => {
    const older = useProfile.getState().loadProfile();
    useProfile.getState().loadProfile();
    await pending[1]?.answer(player({ userName: 'new' }));
    expect(useProfile.getState()).toMatchObject({ pending: false, ready: true });
    await pending[0]?.answer(player({ userName: 'old' }));
    await expect(older).resolves.toMatchObject({ userName: 'old' });
    expect(useProfile.getState().profile).toMatchObject({ userName: 'new' });
  });

  test('an older one that comes first shows until the newest is there', async () => {
    useProfile.getState().loadProfile();
    useProfile.getState().loadProfile();
    await pending[0]?.answer(player({ userName: 'old' }));
    expect(useProfile.getState()).toMatchObject({ pending: true, profile: { userName: 'old' } });
    await pending[1]?.answer(player({ userName: 'new' }));
    expect(useProfile.getState()).toMatchObject({ pending: false, profile: { userName: 'new' } });
  });
});

test.each([[[2, 1, 0]], [[1, 2, 0]], [[2, 0, 1]], [[0, 2, 1]]])(
  'in any order of requests, no answer replaces that of a newer one: %j',
  async (order) => {
    void useProfile.getState().loadProfile();
    void useProfile.getState().loadProfileInBackground();
    const { unmount } = renderHook(() => useBalancePolling(true));
    for (const [at, request] of order.entries()) {
      await pending[request]?.answer(player({ balance: { amount: request } as Profile['balance'] }));
      expect(useProfile.getState().profile?.balance?.amount).toBe(Math.max(...order.slice(0, at + 1)));
    }
    unmount();
  },
);

test.each<[string, () => void]>([
  ['has signed out', () => void useAuth.getState().logout()],
  ['has given way to another', () => void useAuth.getState().setTokenAfterAuth('access', 'refresh')],
])('nothing is stored or reported for a player who %s', async (_, change) => {
  const { loadProfile, loadProfileInBackground } = useProfile.getState();
  const loads = [loadProfile(), loadProfile({ throwOnError: true }), loadProfileInBackground()];
  change();
  await pending[0]?.answer(player());
  await pending[1]?.fail(new Error('late'));
  await pending[2]?.answer(player());
  await expect(Promise.all(loads)).resolves.toEqual([undefined, undefined, false]);
  expect(useProfile.getState()).toMatchObject({ profile: null, pending: false });
  expect(seam.state.reports).toEqual([]);
});

test('a failure is reported and keeps the profile, unless the caller handles it', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  useProfile.setState({ profile: player() });
  const failure = new Error('no network');
  const { loadProfile } = useProfile.getState();

  const careless = loadProfile();
  await pending[0]?.fail(failure);
  await expect(careless).resolves.toBeUndefined();
  expect(log).toHaveBeenCalledWith('Profile fetch error:', failure);
  expect(seam.state.reports).toHaveLength(1);

  const careful = expect(loadProfile({ throwOnError: true, suppressErrorReporting: true })).rejects.toBe(
    failure,
  );
  await pending[1]?.fail(failure);
  await careful;
  expect(seam.state.reports).toHaveLength(1);
  expect(useProfile.getState()).toMatchObject({ profile: player(), pending: false, ready: true });
});

test('an equal profile does not notify subscribers, and an answer without a player changes nothing', async () => {
  const kept = player();
  useProfile.setState({ profile: kept });
  useProfile.getState().loadProfile();
  await pending[0]?.answer(player());
  useProfile.getState().loadProfile();
  await pending[1]?.answer(undefined);
  expect(useProfile.getState().profile).toBe(kept);
});

test('analytics know the player from the load to the end of the session', async () => {
  const setUserId = jest.spyOn(firebaseAnalytics, 'setUserId');
  useProfile.getState().loadProfile();
  await pending[0]?.answer(player());
  expect(setUserId).toHaveBeenLastCalledWith('7');
  useAuth.getState().logout();
  expect(setUserId).toHaveBeenLastCalledWith(null);
});

test('a load that began before a saved change does not bring the old value back', async () => {
  useProfile.setState({ profile: player() });
  useProfile.getState().loadProfile();
  receiveSavedChange({ userName: 'Ada' });
  await pending[0]?.answer(player({ kycStatus: 'PROCESSING' }));
  expect(useProfile.getState().profile).toMatchObject({ userName: 'Ada', kycStatus: 'PROCESSING' });
  useProfile.getState().loadProfile();
  await pending[1]?.answer(player({ userName: 'Eve' }));
  expect(useProfile.getState().profile).toMatchObject({ userName: 'Eve' });
});

describe('a new nickname', () => {
  const mutate = jest.spyOn(apolloClient, 'mutate');
  const success = { data: { updateUserName: { success: true } } } as never;

  test.each<[string, () => Promise<never>, object, string | undefined]>([
    ['is shown once the server has taken it', async () => success, { success: true }, 'Ada'],
    ['is not shown when the server refuses', async () => ({ data: {} }) as never, { success: false }, 'Rita'],
    [
      'never reaches the next player',
      async () => {
        useProfile.setState({ profile: player({ id: 8, userName: 'Other' }) });
        return success;
      },
      { success: false },
      'Other',
    ],
    [
      'tells why it failed',
      async () => {
        const errors = [{ extensions: { key: 'pam.errors.nickname_too_short' } }];
        throw Object.assign(new Error(), { name: 'CombinedGraphQLErrors', errors });
      },
      { success: false, errorKey: 'pam.errors.nickname_too_short' },
      'Rita',
    ],
  ])('%s', async (_, request, result, shown) => {
    useProfile.setState({ profile: player() });
    mutate.mockImplementationOnce(request);
    await expect(useProfile.getState().updateUserName('Ada')).resolves.toEqual(result);
    expect(useProfile.getState().profile?.userName).toBe(shown);
  });
});

describe('pollers', () => {
  test('the balance is fetched every five seconds in the foreground, and at once on return', async () => {
    const { unmount } = renderHook(() => useBalancePolling(true));
    await pending[0]?.answer(player());
    await jest.advanceTimersByTimeAsync(5_000);
    expect(pending).toHaveLength(2);

    await pending[1]?.answer(player({ balance: { amount: 5 } as Profile['balance'] }));
    expect(useProfile.getState().profile?.balance?.amount).toBe(5);
    act(() => seam.setAppState('background'));
    await jest.advanceTimersByTimeAsync(20_000);
    expect(pending).toHaveLength(2);
    act(() => seam.setAppState('active'));
    await settle();
    expect(pending).toHaveLength(3);

    useAuth.getState().logout();
    await pending[2]?.answer(player());
    expect(useProfile.getState().profile).toBeNull();
    unmount();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(pending).toHaveLength(3);
  });

  test.each([
    ['is decided again', 'PROCESSING', 4_000],
    ['never arrives', 'REJECTED', 120_000],
  ])('a second form that %s is no longer waited for', async (_, kycStatus, end) => {
    useProfile.setState({ profile: player({ kycStatus: 'REJECTED' }), kycUpdatePending: true });
    const { unmount } = renderHook(() => useProfilePolling());
    await pending.at(-1)?.answer(player({ kycStatus: 'REJECTED' }));
    await jest.advanceTimersByTimeAsync(end - 1);
    expect(useProfile.getState().kycUpdatePending).toBe(true);
    await jest.advanceTimersByTimeAsync(1);
    await pending.at(-1)?.answer(player({ kycStatus }));
    expect(useProfile.getState().kycUpdatePending).toBe(false);
    unmount();
  });

  test('a verification is followed until the server has decided', async () => {
    useProfile.setState({ profile: player({ kycStatus: 'NOT_CONFIRMED' }), kycUpdatePending: true });
    renderHook(() => useProfilePolling());
    const seen: unknown[] = [];
    for (const kycStatus of ['NOT_CONFIRMED', 'PROCESSING', 'CONFIRMED']) {
      await pending.at(-1)?.answer(player({ kycStatus }));
      act(() => seam.setAppState('background'));
      await jest.advanceTimersByTimeAsync(20_000);
      seen.push([pending.length, useProfile.getState().kycUpdatePending]);
      act(() => seam.setAppState('active'));
      await jest.advanceTimersByTimeAsync(4_000);
    }
    await jest.advanceTimersByTimeAsync(20_000);
    expect(seen).toEqual([
      [1, true],
      [2, false],
      [3, false],
    ]);
    expect(pending).toHaveLength(3);
  });
});
