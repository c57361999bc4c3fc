import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { TabBarRoutes, usePendingLaunchStore } from '../routes';
import { AuthStackNavigator } from '../stacks/AuthStackNavigator';
import { tabListeners } from './tabPressHandlers';

jest.mock('@/features/auth', () => ({
  AuthorizationScreen: () => null,
  RegistrationScreen: () => null,
  PasswordRecoveryScreen: () => null,
}));

const isPending = () => usePendingLaunchStore.getState().pendingExchange;

function pressExchange() {
  const preventDefault = jest.fn();
  tabListeners(TabBarRoutes.Exchange)?.({ navigation: { navigate: jest.fn() } }).tabPress({ preventDefault });
  return preventDefault;
}

test.each([
  ['without an account no longer wants', false],
  ['as a player still wants', true],
])('a visitor who leaves the sign-in %s the exchange that he pressed', (_, isAuth) => {
  useAuth.setState({ isAuth: false });
  expect(pressExchange()).toHaveBeenCalled();
  expect(isPending()).toBe(true);
  const { unmount } = render(
    <NavigationContainer>
      <AuthStackNavigator />
    </NavigationContainer>,
  );
  act(() => useAuth.setState({ isAuth }));
  unmount();
  expect(isPending()).toBe(isAuth);
});

test('a player’s press opens the exchange itself', () => {
  usePendingLaunchStore.getState().clearPendingLaunch();
  useAuth.setState({ isAuth: true });
  expect(pressExchange()).not.toHaveBeenCalled();
  expect(isPending()).toBe(false);
});
