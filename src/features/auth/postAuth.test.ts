import { serveFromSandbox, startHook } from '@test/sandbox';
import { seam } from '@test/seam';
import { act, screen } from '@testing-library/react-native';
import { useDeviceId } from '@/entities/device';
import { useProfile } from '@/entities/profile';
import { cancelRegistrationRedirect, useAuth } from '@/entities/session';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { useWheelOpenRequest } from '@/features/wheel-of-fortune';
import { rootNavigationRef, usePendingLaunchStore } from '@/navigation/routes';
import { links } from '@/shared/platform/links';
import { usePostAuthSuccess } from './postAuth';
import { signInWithPassword } from './signIn';

serveFromSandbox();
const navigate = jest.spyOn(rootNavigationRef, 'navigate').mockImplementation();
jest.spyOn(rootNavigationRef, 'reset').mockImplementation();
jest.spyOn(rootNavigationRef, 'isReady').mockReturnValue(true);

const pendingLaunch = usePendingLaunchStore.getState();
const isPending = () => {
  const { pendingGame, pendingExchange, pendingAppLink, pendingWheel } = usePendingLaunchStore.getState();
  return Boolean(pendingGame || pendingExchange || pendingAppLink || pendingWheel);
};
const game = { gameId: 7 } as never;

type Options = { isLogin?: boolean; isKnownDevice?: boolean };

async function signIn({ isLogin = true, isKnownDevice = true }: Options = {}) {
  useDeviceId.setState({ hasAuthenticatedBefore: isKnownDevice });
  const postAuth = await startHook(usePostAuthSuccess);
  const tokens = await signInWithPassword({ method: 'email', source: 'player@demo.test' }, 'Demo1234');
  if (!tokens) throw new Error('no tokens');
  await act(() => postAuth().handlePostAuthSuccess({ ...tokens, isLogin }));
}

const redirected = () => seam.state.openedUrls;

beforeEach(async () => {
  navigate.mockClear();
  cancelRegistrationRedirect();
  useWheelOpenRequest.setState({ requested: false });
  await useAuth.getState().logout();
});

test.each([
  ['a game', () => pendingLaunch.setPendingGame(game), [['Play', { game }]], [], false],
  [
    'the exchange',
    () => pendingLaunch.setPendingExchange(),
    [['TabBar', { screen: 'TabExchange' }]],
    [],
    false,
  ],
  ['a link', () => pendingLaunch.setPendingAppLink('/promo'), [], ['orvane://promo'], false],
  ['the wheel', () => pendingLaunch.setPendingWheel(), [], [], true],
])(
  'a player who asked for %s gets it, even on his first sign-in here',
  async (_, ask, routes, opened, wheel) => {
    for (const isLogin of [true, false]) {
      navigate.mockClear();
      seam.state.openedUrls.length = 0;
      ask();
      await signIn({ isLogin, isKnownDevice: false });
      expect(navigate.mock.calls).toEqual(routes);
      expect(redirected()).toEqual(opened);
      expect(useWheelOpenRequest.getState().requested).toBe(wheel);
      expect(isPending()).toBe(false);
    }
  },
);

test.each<[string, Options, string[], string[]]>([
  ['on a known device', {}, [], ['am_login', 'login_success']],
  ['on a new device', { isKnownDevice: false }, ['orvane://deposit'], ['am_login', 'login_success']],
])('a login %s', async (_, options, opened, events) => {
  useRetentionModal.getState().show(RetentionType.Registration);
  useRetentionModal.getState().schedule(RetentionType.Registration);
  await signIn(options);
  expect(redirected()).toEqual(opened);
  expect(useDeviceId.getState().hasAuthenticatedBefore).toBe(true);
  expect(useRetentionModal.getState()).toMatchObject({ activePreset: undefined, scheduledType: undefined });
  const told = seam.state.events.filter(([, name]) => name !== 'user').map(([, name]) => name);
  expect(told).toEqual(events);
  expect(seam.state.events).toContainEqual(['appMetrica', 'user', expect.any(String)]);
});

test('a registration opens its destination after a delay, unless the player signs out first', async () => {
  // The network stays real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await signIn({ isLogin: false });
  expect(redirected()).toEqual([]);
  jest.advanceTimersByTime(2000);
  await act(async () => {});
  expect(redirected()).toEqual(['orvane://deposit']);
  expect(seam.state.events.map(([, name]) => name)).toContain('am_reg_completed');

  await signIn({ isLogin: false });
  await act(() => useAuth.getState().logout());
  jest.advanceTimersByTime(2000);
  await act(async () => {});
  expect(redirected()).toHaveLength(1);
});

test('an answer for somebody who has left the form takes nobody’s place', async () => {
  const postAuth = (await startHook(usePostAuthSuccess))();
  screen.unmount();
  const answer = (isLogin: boolean) =>
    act(async () => {
      const tokens = await signInWithPassword({ method: 'email', source: 'new@demo.test' }, 'Demo1234');
      if (!tokens) throw new Error('no tokens');
      return postAuth.handlePostAuthSuccess({ ...tokens, isLogin });
    });
  expect(await answer(true)).toBe(false);
  expect(useAuth.getState().isAuth).toBe(false);
  expect(await answer(false)).toBe(true);

  await signIn();
  const { accessToken } = useAuth.getState();
  expect(await answer(false)).toBe(false);
  expect(useAuth.getState().accessToken).toBe(accessToken);

  await useAuth.getState().logout();
  expect(await answer(false)).toBe(false);
  expect(useAuth.getState().isAuth).toBe(false);
});

test('nothing opens for a player who has signed out while his profile was loading', async () => {
  pendingLaunch.setPendingGame(game);
  const { loadProfile } = useProfile.getState();
  useProfile.setState({
    async loadProfile() {
      await useAuth.getState().logout();
      return undefined;
    },
  });
  await signIn();
  useProfile.setState({ loadProfile });
  expect(navigate).not.toHaveBeenCalled();
  // Nor for the next player.
  expect(isPending()).toBe(false);
});

test('a link that fails leaves the player signed in, and nothing pending', async () => {
  pendingLaunch.setPendingAppLink('/promo');
  jest.spyOn(links, 'canOpen').mockRejectedValue(new Error('no system'));
  await signIn();
  expect(useAuth.getState().isAuth).toBe(true);
  expect(isPending()).toBe(false);
  expect(seam.state.reports).toHaveLength(1);
});
