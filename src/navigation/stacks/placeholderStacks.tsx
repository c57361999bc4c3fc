import type { ComponentType } from 'react';
import { PaymentMethodsScreen } from '@/features/payment-form';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { DepositStackRoutes, PersonalAreaStackRoutes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

/** A stack whose screens are still to come, but for those that are given. */
function placeholderStack(
  routes: Record<string, string>,
  screens: Record<string, ComponentType> = {},
): ComponentType {
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when this module loads
  return function PlaceholderStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {Object.values(routes).map((name) => (
          <Stack.Screen key={name} name={name} component={screens[name] ?? PlaceholderScreen} />
        ))}
      </Stack.Navigator>
    );
  };
}

export const DepositStackNavigator = placeholderStack(DepositStackRoutes, {
  [DepositStackRoutes.PaymentMethods]: PaymentMethodsScreen,
});
export const PersonalAreaStackNavigator = placeholderStack(PersonalAreaStackRoutes);
