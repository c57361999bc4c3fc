import { type RouteProp, useRoute } from '@react-navigation/native';
import type { DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { PaymentWebView, Screen, useScreenInsets } from '@/shared/ui';
import { getGateOutcome } from '../getPaymentOutcome';
import { useDepositEnd } from './useDepositEnd';
import { usePaymentPage } from './usePaymentPage';

/** The payment provider's page, until its address tells how the payment has ended. */
export function DepositGateScreen() {
  const { t } = useTranslation('depositScreen');
  const { url } = useRoute<RouteProp<DepositStackParamList, typeof DepositStackRoutes.DepositGate>>().params;
  const { bottom } = useScreenInsets();
  usePaymentPage();
  const end = useDepositEnd();
  return (
    <Screen header={{ title: t('header'), testID: 'depositGate.header' }} scrolls={false} isWide>
      <PaymentWebView
        url={url}
        // The page's last address loads: it may have something to say.
        onUrlChange={(address) => void end(getGateOutcome(address, 'deposit'))}
        enableQrSave
        containerStyle={{ paddingBottom: bottom }}
        testID="depositGate"
      />
    </Screen>
  );
}
