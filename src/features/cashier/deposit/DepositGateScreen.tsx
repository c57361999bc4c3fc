import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { useRetentionModal } from '@/features/retention';
import {
  type DepositStackParamList,
  DepositStackRoutes,
  MainStackRoutes,
  ProfileStackRoutes,
  profileScreenParams,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { PaymentWebView, Screen, useScreenInsets } from '@/shared/ui';
import { getGateOutcome } from '../getPaymentOutcome';
import { usePaymentPage } from './usePaymentPage';

type Routes = DepositStackParamList;

/** The payment provider's page, until its address tells how the payment has ended. */
export function DepositGateScreen() {
  const { t } = useTranslation('depositScreen');
  const { url } = useRoute<RouteProp<Routes, typeof DepositStackRoutes.DepositGate>>().params;
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const { bottom } = useScreenInsets();
  usePaymentPage();
  /** Each address is reported twice: before it loads and after it has loaded. */
  const hasEnded = useRef(false);

  const follow = (address: string) => {
    const outcome = getGateOutcome(address, 'deposit');
    if (!outcome || hasEnded.current) return;
    hasEnded.current = true;
    if (outcome === 'profile') {
      useRetentionModal.getState().clearScheduled();
      navigation
        .getParent()
        ?.navigate(MainStackRoutes.TabBar, profileScreenParams(ProfileStackRoutes.Profile));
    } else {
      navigation.replace(DepositStackRoutes.Response, { success: outcome === 'success' });
    }
  };

  return (
    <Screen header={{ title: t('header'), testID: 'depositGate.header' }} scrolls={false} isWide>
      <PaymentWebView
        url={url}
        onUrlChange={follow}
        enableQrSave
        containerStyle={{ paddingBottom: bottom }}
        testID="depositGate"
      />
    </Screen>
  );
}
