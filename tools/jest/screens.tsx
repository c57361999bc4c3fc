import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { renderAsync } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { PhoneMaskProvider } from '@/app/PhoneMaskProvider';
import { GetAppConfigDocument } from '@/entities/app-config';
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

type Options = {
  /** The route to begin with; the first one without it. */
  initial?: string;
  params?: object;
};

/**
 * Draws screens as the application does, by their routes: with navigation, providers and toasts, once the market's
 * configuration is there. A file that uses it calls `serveFromSandbox` for the server. Stores and cache are new in
 * each of its tests.
 */
export async function renderScreen(
  screens: Record<string, ComponentType>,
  { initial = Object.keys(screens)[0], params }: Options = {},
) {
  await apolloClient.query({ query: GetAppConfigDocument }).catch(() => undefined);
  const Stack = createStackNavigator<ParamListBase>();
  // A screen may wait for its data while it is drawn.
  return renderAsync(
    <ServerProviders>
      <PhoneMaskProvider>
        <SkeletonProvider>
          <NavigationContainer>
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
