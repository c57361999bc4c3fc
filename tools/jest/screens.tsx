import {
  CommonActions,
  type NavigationAction,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderAsync } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { PhoneMaskProvider } from '@/app/PhoneMaskProvider';
import { GetAppConfigDocument } from '@/entities/app-config';
import { rootNavigationRef } from '@/navigation/routes';
import { createStackNavigator } from '@/navigation/stacks/createStackNavigator';
import { apolloClient } from '@/shared/api';
import { SkeletonProvider, ToastHost } from '@/shared/ui';
import { ServerProviders } from './sandbox';
import { resetStores } from './stores';

export { createStackNavigator } from '@/navigation/stacks/createStackNavigator';

beforeEach(async () => {
  resetStores();
  await apolloClient.clearStore();
});

/** The end of a session leads to the tabs, which most tests don't have. */
function reportUnhandled(action: NavigationAction) {
  if (action.type !== 'RESET') console.error('Not handled by any navigator', action);
}

/** Opens a screen as a link does, wherever the player is. */
export const goTo = (route: string, params?: object) =>
  act(async () => rootNavigationRef.dispatch(CommonActions.navigate(route, params)));

type Options = {
  /** The first route to open; by default the first in the list. */
  initial?: string;
  params?: object;
};

/**
 * Renders screens by their routes as the application does: with navigation, providers and toasts, once the market's
 * configuration has loaded. Call `serveFromSandbox` in the same file for the server. Stores and cache are reset for
 * each test.
 */
export async function renderScreen(
  screens: Record<string, ComponentType>,
  { initial = Object.keys(screens)[0], params }: Options = {},
) {
  await apolloClient.query({ query: GetAppConfigDocument }).catch(() => undefined);
  const Stack = createStackNavigator<ParamListBase>();
  // A screen may suspend while it renders.
  return renderAsync(
    <ServerProviders>
      <PhoneMaskProvider>
        <SkeletonProvider>
          <NavigationContainer ref={rootNavigationRef} onUnhandledAction={reportUnhandled}>
            <Stack.Navigator initialRouteName={initial} screenOptions={{ headerShown: false }}>
              {Object.entries(screens).map(([name, component]) => (
                <Stack.Screen
                  key={name}
                  name={name}
                  component={component}
                  initialParams={name === initial ? params : undefined}
                />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
          <ToastHost />
        </SkeletonProvider>
      </PhoneMaskProvider>
    </ServerProviders>,
  );
}
