import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { PaymentWebView, Screen, useScreenInsets } from '@/shared/ui';
import { getGateOutcome } from '../../getPaymentOutcome';
import { useWithdrawalEnd } from './useWithdrawalEnd';

/** The provider's page on which the player completes his withdrawal. */
export function WithdrawalGateScreen() {
  const { t } = useTranslation('withdrawals');
  const { url } =
    useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.WithdrawalGate>>().params;
  const { bottom } = useScreenInsets();
  const end = useWithdrawalEnd();
  return (
    <Screen
      header={{ title: t('completeWithdrawal'), testID: 'withdrawalGate.header' }}
      scrolls={false}
      isWide
    >
      <PaymentWebView
        url={url}
        onUrlChange={(address) => end(getGateOutcome(address, 'withdrawal'))}
        containerStyle={{ paddingBottom: bottom }}
        testID="withdrawalGate"
      />
    </Screen>
  );
}
