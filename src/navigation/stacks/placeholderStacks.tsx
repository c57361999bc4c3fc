import type { ComponentType } from 'react';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { PersonalAreaStackRoutes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

/** A stack whose screens are still to come. */
function placeholderStack(routes: Record<string, string>): ComponentType {
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when this module loads
  return function PlaceholderStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {Object.values(routes).map((name) => (
          <Stack.Screen key={name} name={name} component={PlaceholderScreen} />
        ))}
      </Stack.Navigator>
    );
  };
}

export const PersonalAreaStackNavigator = placeholderStack(PersonalAreaStackRoutes);
