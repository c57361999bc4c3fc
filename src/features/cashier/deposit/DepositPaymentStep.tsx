import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useProfile } from '@/entities/profile';
import { useRetentionModal } from '@/features/retention';
import {
  type DepositStackParamList,
  DepositStackRoutes,
  MainStackRoutes,
  ProfileStackRoutes,
  profileScreenParams,
  TabBarRoutes,
} from '@/navigation/routes';
import { COLORS, PaymentWebView, useScreenInsets } from '@/shared/ui';
import { getPaymentOutcome } from '../getPaymentOutcome';
import { usePaymentPage } from './usePaymentPage';

/** The payment page as the second step of a deposit. The first address on the brand's site ends it. */
export function DepositPaymentStep({ url }: { url: string }) {
  const navigation = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const { bottom } = useScreenInsets();
  usePaymentPage();
  const hasEnded = useRef(false);

  /** Returning true keeps the page from loading the address. */
  const follow = (address: string): boolean => {
    if (hasEnded.current) return true;
    const outcome = getPaymentOutcome(address, 'deposit');
    if (!outcome) return false;
    hasEnded.current = true;
    useRetentionModal.getState().clearScheduled();
    void useProfile.getState().loadProfile();
    if (outcome === 'success' || outcome === 'failure') {
      navigation.replace(DepositStackRoutes.Response, { success: outcome === 'success' });
    } else {
      navigation
        .getParent()
        ?.navigate(
          MainStackRoutes.TabBar,
          outcome === 'profile'
            ? profileScreenParams(ProfileStackRoutes.Profile)
            : { screen: TabBarRoutes.Home },
        );
    }
    return true;
  };

  return (
    <PaymentWebView
      url={url}
      onUrlChange={follow}
      containerStyle={[styles.card, { marginBottom: Math.max(bottom, 16) }]}
      testID="deposit.paymentStep"
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Main.White },
});
