import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act } from '@testing-library/react-native';
import { useDeviceId } from '@/entities/device';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, rootNavigationRef, usePendingLaunchStore } from '@/navigation/routes';
import { usePostAuthSuccess } from './postAuth';
import { signInWithPassword } from './signIn';

const { TabBar, Auth, Play, Deposit } = MainStackRoutes;

serveFromSandbox();

let postAuth: ReturnType<typeof usePostAuthSuccess>;
function SignIn() {
  postAuth = usePostAuthSuccess();
  return null;
}
const Blank = () => null;

/** Signs in over the tabs; `meanwhile` happens while the profile is on its way, when the sign-in has closed. */
async function signIn(isLogin: boolean, meanwhile: () => void) {
  await renderScreen({ [TabBar]: Blank, [Auth]: SignIn, [Play]: Blank, [Deposit]: Blank });
  await goTo(Auth);
  useDeviceId.setState({ hasAuthenticatedBefore: true });
  useProfile.setState({
    async loadProfile() {
      rootNavigationRef.goBack();
      meanwhile();
      return undefined;
    },
  });
  const tokens = await signInWithPassword({ method: 'email', source: 'player@demo.test' }, 'Demo1234');
  if (!tokens) throw new Error('no tokens');
  await act(() => postAuth.handlePostAuthSuccess({ ...tokens, isLogin }));
}
const getOpenRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
const openDeposit = () => rootNavigationRef.navigate(Deposit);

test.each([
  ['the tabs', () => {}, [TabBar, Play]],
  ['a deposit', openDeposit, [TabBar, Deposit]],
])('the game that was wanted, when the player is on %s by now', async (_, meanwhile, routes) => {
  usePendingLaunchStore.getState().setPendingGame({ gameId: 7 } as never);
  await signIn(true, meanwhile);
  expect(getOpenRoutes()).toEqual(routes);
});

test.each([
  ['the tabs', () => {}, ['orvane://deposit']],
  ['his first deposit', openDeposit, []],
])('the destination of a new player who is on %s by now', async (_, later, opened) => {
  // The network stays real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await signIn(false, () => {});
  await act(async () => later());
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(seam.state.openedUrls).toEqual(opened);
});

test('a registration that is answered late signs in nobody who is at the sign-in himself', async () => {
  await useAuth.getState().logout();
  await renderScreen({ [TabBar]: Blank, [Auth]: SignIn });
  await goTo(Auth);
  const left = postAuth;
  const answer = () =>
    act(() => left.handlePostAuthSuccess({ accessToken: 'new', refreshToken: 'new', isLogin: false }));
  await act(async () => rootNavigationRef.goBack());
  await goTo(Auth);
  expect(await answer()).toBe(false);
  await act(async () => rootNavigationRef.goBack());
  expect(await answer()).toBe(true);
});
