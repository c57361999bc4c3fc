import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { createStackNavigator } from '@test/screens';
import { seam } from '@test/seam';
import { settle } from '@test/server';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { type MainStackParamList, MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { errorReporting } from '@/shared/platform/errorReporting';
import { AuthWrapper } from './AuthWrapper';
import { NavContainer } from './NavContainer';
import { AppVersionGuardWrapper } from './version-guard';
import { useStandardUpdate } from './version-guard/useStandardUpdate';

const sandbox = serveFromSandbox();
const tracing = errorReporting.createNavigationTracing();
const Stack = createStackNavigator<MainStackParamList>();

/** The start of the application up to its navigators, which have no screens of their own here. */
const Start = () => (
  <ServerProviders>
    <AppVersionGuardWrapper>
      <NavContainer navigationIntegration={tracing}>
        <AuthWrapper>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {Object.values(MainStackRoutes).map((name) => (
              <Stack.Screen key={name} name={name} component={NoScreen} />
            ))}
          </Stack.Navigator>
        </AuthWrapper>
      </NavContainer>
    </AppVersionGuardWrapper>
  </ServerProviders>
);
const NoScreen = () => null;

const isPageOpen = (isOpen: boolean) => act(() => useStandardUpdate.setState({ isDismissed: !isOpen }));
const opened = () => rootNavigationRef.getCurrentRoute()?.params;

test.each<[string, () => unknown, object | undefined]>([
  ['the launch link', () => {}, { route: '/launch' }],
  ['a link that has arrived meanwhile', () => seam.deliverLink('orvane://page/link'), { route: '/link' }],
  [
    'a notification that was pressed meanwhile',
    () => seam.pressNotification({ deeplink: 'orvane://page/push' }),
    { route: '/push' },
  ],
  ['before, whatever foreign links arrive', () => seam.deliverLink('https://a.example'), { route: '/open' }],
  ['nobody, when the session has ended', () => useAuth.getState().logout(), undefined],
])('a player who skips an update finds the screen of %s', async (_, happen, params) => {
  sandbox.setSituation('update-optional');
  isPageOpen(false);
  // The link that started the application is read once in its life: by the first of these tests.
  seam.state.initialUrl = 'orvane://page/launch';
  render(<Start />);
  await waitFor(() => expect(rootNavigationRef.isReady()).toBe(true));
  if (!opened()) act(() => rootNavigationRef.navigate(MainStackRoutes.CustomPage, { route: '/open' }));

  await settle();
  isPageOpen(true);
  const skip = await screen.findByTestId('appUpdate.skip');
  await act(async () => void (await happen()));
  fireEvent.press(skip);
  await waitFor(() => expect(rootNavigationRef.isReady()).toBe(true));
  await settle();
  expect(opened()).toEqual(params);
});

test('a link that arrives during the splash opens its screen', async () => {
  render(<Start />);
  expect(rootNavigationRef.isReady()).toBe(false);
  seam.deliverLink('orvane://page/early');
  seam.deliverLink('https://a.example/page/foreign');
  await waitFor(() => expect(rootNavigationRef.isReady()).toBe(true));
  await settle();
  expect(opened()).toEqual({ route: '/early' });
});
