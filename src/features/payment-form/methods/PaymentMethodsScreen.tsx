import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  type DepositStackParamList,
  type DepositStackRoutes,
  type MenuStackParamList,
  type MenuStackRoutes,
  useGoBack,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { PaymentMethodItem } from './PaymentMethodItem';

type Route =
  | RouteProp<DepositStackParamList, typeof DepositStackRoutes.PaymentMethods>
  | RouteProp<MenuStackParamList, typeof MenuStackRoutes.PaymentMethods>;

/** All methods of one flow. Pressing one passes it to the screen that opened this one, and goes back there. */
export function PaymentMethodsScreen() {
  const { t } = useTranslation(['header', 'withdrawalRequestScreen']);
  const { paymentMethods, selectedMethod, onPress, isDeposit } = useRoute<Route>().params;
  const goBack = useGoBack();
  const isChosen = useRef(false);

  return (
    <Screen
      header={{ title: t(isDeposit ? 'header:deposit' : 'withdrawalRequestScreen:headerTitle') }}
      contentStyle={styles.list}
      testID="paymentMethods"
    >
      {paymentMethods.map((method) => (
        <PaymentMethodItem
          key={method.id}
          method={method}
          selected={method.id === selectedMethod?.id}
          onPress={() => {
            if (isChosen.current) return;
            isChosen.current = true;
            onPress(method);
            goBack();
          }}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { gap: 8 } });
