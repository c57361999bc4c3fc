import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  BonusSelectionScreen,
  DepositGateScreen,
  DepositResponseScreen,
  DepositScreen,
  useDepositRedirectPolling,
} from '@/features/cashier';
import { PaymentMethodsScreen } from '@/features/payment-form';
import { sendAppMetricaDepositOpenEvent, sendFirebaseDepositOpenEvent } from '@/shared/analytics';
import { type DepositStackParamList, DepositStackRoutes as Routes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

const Stack = createStackNavigator<DepositStackParamList>();

/** The deposit. The running deposit is polled while this is open. */
export function DepositStackNavigator() {
  const isReady = useDepositRedirectPolling();
  useFocusEffect(
    useCallback(() => {
      sendAppMetricaDepositOpenEvent();
      sendFirebaseDepositOpenEvent();
    }, []),
  );
  if (!isReady) return null;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={Routes.Deposit} component={DepositScreen} />
      <Stack.Screen name={Routes.DepositGate} component={DepositGateScreen} />
      <Stack.Screen name={Routes.Response} component={DepositResponseScreen} />
      <Stack.Screen name={Routes.PaymentMethods} component={PaymentMethodsScreen} />
      <Stack.Screen name={Routes.BonusSelection} component={BonusSelectionScreen} />
    </Stack.Navigator>
  );
}
