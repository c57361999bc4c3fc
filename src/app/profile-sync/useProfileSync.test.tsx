import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { BALANCE_SYNC_WINDOW_MS, ProfileBalanceSync } from './ProfileBalanceSync';
import { useProfileSync } from './useProfileSync';

const loadProfile = jest.fn();
const mutate = jest.spyOn(apolloClient, 'mutate');
const query = jest.spyOn(apolloClient, 'query');
const player = (profile: Partial<Profile>) => profile as Profile;

beforeEach(() => {
  jest.useFakeTimers();
  loadProfile.mockReset();
  query.mockReset().mockResolvedValue({ data: {} } as never);
  mutate.mockReset().mockResolvedValue({
    data: { connectAppsflyer: { success: true }, connectFirebase: { success: true } },
  } as never);
  useAuth.setState({ isAuth: true, ready: true });
  useProfile.setState({ profile: null, pending: false, loadProfile });
});

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a missing profile is requested again and again in the foreground, until it is there', async () => {
  await renderHook(useProfileSync);
  await wait(3_500);
  expect(loadProfile).toHaveBeenCalledTimes(3);

  await act(async () => seam.setAppState('background'));
  await wait(60_000);
  expect(loadProfile).toHaveBeenCalledTimes(3);

  loadProfile.mockImplementation(async () => useProfile.setState({ profile: player({ id: 7 }) }));
  await act(async () => seam.setAppState('active'));
  await wait(60_000);
  expect(loadProfile).toHaveBeenCalledTimes(4);
  expect(seam.state.reports).toEqual([]);
});

test.each([
  ['a server in trouble', { code: 'INTERNAL_SERVER_ERROR' }, 7],
  ['a wallet that is still to come', { key: 'wallet.errors.balance_not_found' }, 7],
  ['a refusal', { key: 'pam.errors.user_restricted' }, 1],
])('%s is retried as long as that can help, and reported once', async (_, extensions, loads) => {
  loadProfile.mockRejectedValue(new CombinedGraphQLErrors({ errors: [{ message: 'no', extensions }] }));
  await renderHook(useProfileSync);
  await wait(61_000);
  expect([loadProfile.mock.calls.length, seam.state.reports.length]).toEqual([loads, 1]);
});

test('coming back from another phone or the site refreshes the profile', async () => {
  const loadProfileInBackground = jest.fn();
  useProfile.setState({ profile: player({ id: 7 }), loadProfileInBackground });
  await renderHook(useProfileSync);
  await act(async () => seam.setAppState('background'));
  expect(loadProfileInBackground).not.toHaveBeenCalled();
  await act(async () => seam.setAppState('active'));
  expect(loadProfileInBackground).toHaveBeenCalledTimes(1);
});

test('a profile load that is already running is used instead of a new one', async () => {
  useProfile.setState({ pending: true });
  await renderHook(useProfileSync);
  await wait(60_000);
  await act(async () => useProfile.setState({ profile: player({ id: 7 }), pending: false }));
  await wait(1_000);
  expect(loadProfile).not.toHaveBeenCalled();
});

test('when that load fails, screens can say so before the next one begins', async () => {
  useProfile.setState({ pending: true });
  await renderHook(useProfileSync);
  await act(async () => useProfile.setState({ pending: false }));
  await wait(900);
  expect(loadProfile).not.toHaveBeenCalled();
  await wait(100);
  expect(loadProfile).toHaveBeenCalledTimes(1);
});

test('the attribution service is told about a player once per session', async () => {
  const connects = () =>
    mutate.mock.calls.filter(([{ variables }]) => JSON.stringify(variables).includes('appsflyerId')).length;
  useProfile.setState({ profile: player({ id: 7 }) });
  await renderHook(useProfileSync);
  await wait(0);
  await act(async () => seam.setAppState('background'));
  await act(async () => seam.setAppState('active'));
  await wait(0);
  expect(connects()).toBe(1);
  await act(async () => useAuth.setState({ isAuth: false }));
  await act(async () => useAuth.setState({ isAuth: true }));
  await wait(0);
  expect(connects()).toBe(2);
});

test('a missing balance is polled for a while, once for each player', async () => {
  useProfile.setState({ profile: player({ id: 7 }) });
  await renderHook(() => ProfileBalanceSync());
  await wait(BALANCE_SYNC_WINDOW_MS - 1);
  expect(query).toHaveBeenCalledTimes(BALANCE_SYNC_WINDOW_MS / 5_000);
  await wait(1);
  query.mockClear();
  await wait(60_000);
  expect(query).not.toHaveBeenCalled();
  await act(async () => useProfile.setState({ profile: player({ id: 8 }) }));
  await wait(0);
  expect(query).toHaveBeenCalledTimes(1);
});
