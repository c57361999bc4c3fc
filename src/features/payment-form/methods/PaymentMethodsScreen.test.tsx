import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { serverWrapper, settle } from '@test/server';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DepositStackRoutes, rootNavigationRef } from '@/navigation/routes';
import type { PaymentMethod } from '../paymentMethod';
import { PaymentMethodsScreen } from './PaymentMethodsScreen';

const Stack = createStackNavigator<Record<string, object | undefined>>();
const Server = serverWrapper('federated', { getAppConfig: { success: true, data: null } });
const methodOf = (id: string) =>
  ({ id, title: `Method ${id}`, minLimit: 100, maxLimit: null }) as PaymentMethod;

test('the first press on a method selects it and closes the list; a second one does nothing', async () => {
  const onPress = jest.fn();
  // The navigator warns of functions in a route, which no stored state could hold: this route is never stored.
  jest.spyOn(console, 'warn').mockImplementation();
  render(
    <Server>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Form">{() => <Text>Form</Text>}</Stack.Screen>
          <Stack.Screen name={DepositStackRoutes.PaymentMethods} component={PaymentMethodsScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Server>,
  );
  const paymentMethods = [methodOf('a'), methodOf('b')];
  const params = { paymentMethods, selectedMethod: paymentMethods[0], onPress, isDeposit: true };
  await act(async () =>
    rootNavigationRef.dispatch(StackActions.push(DepositStackRoutes.PaymentMethods, params)),
  );
  await settle();

  const second = screen.getByTestId('paymentMethod.b');
  await act(async () => {
    fireEvent.press(second);
    fireEvent.press(screen.getByTestId('paymentMethod.a'));
  });
  expect(onPress.mock.calls).toEqual([[paymentMethods[1]]]);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe('Form');
});
