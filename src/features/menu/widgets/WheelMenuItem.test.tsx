import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { useWheel, useWheelModal, useWheelOpenRequest } from '@/features/wheel-of-fortune';
import { MainStackRoutes, rootNavigationRef, usePendingLaunchStore } from '@/navigation/routes';
import { SkeletonProvider } from '@/shared/ui';
import { WheelMenuItem } from './WheelMenuItem';

const Stack = createStackNavigator();

const show = () =>
  render(
    <SkeletonProvider>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Menu">{() => <WheelMenuItem item={{ wheelTitle: '' }} />}</Stack.Screen>
          <Stack.Screen name={MainStackRoutes.Auth}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SkeletonProvider>,
  );

const campaign = { campaignId: 'c' };
const state = { status: 'ELIGIBLE' as const, spinsRemaining: 150, resetAt: '2999-01-01' };
const loadAs = (more: object) => {
  useAuth.setState({ isAuth: true });
  useWheel.setState({ loadWheel: async () => {}, refreshWheel: async () => {}, loaded: true, ...more });
};

beforeEach(() => useAuth.getState().logout());

test('a visitor signs in first, and the wheel waits for him', async () => {
  show();
  fireEvent.press(screen.getByText('Wheel of Fortune'));
  expect(usePendingLaunchStore.getState().pendingWheel).toBe(true);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(MainStackRoutes.Auth);
});

test.each([
  ['opens', { campaign, state }, true],
  ['is forgotten without a campaign', {}, false],
])('the wheel that was asked for %s once it is loaded', (_, wheel, isOpen) => {
  loadAs({ ...wheel, loaded: false, loading: true });
  useWheelOpenRequest.getState().request();
  show();
  expect(useWheelOpenRequest.getState().requested).toBe(true);

  act(() => useWheel.setState({ loaded: true, loading: false }));
  expect(useWheelOpenRequest.getState().requested).toBe(false);
  expect(useWheelModal.getState().isOpen).toBe(isOpen);
  expect(screen.queryByText('150') !== null).toBe(isOpen);
});
