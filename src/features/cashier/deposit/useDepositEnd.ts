import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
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
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import type { PaymentOutcome } from '../getPaymentOutcome';

/**
 * Ends a deposit on its payment page: once, although each address is reported twice, and when the player is back on the
 * page. Returns whether it has ended.
 */
export function useDepositEnd() {
  const navigation = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const untilSeen = useUntilSeen();
  const hasEnded = useRef(false);

  const leave = async (outcome: PaymentOutcome) => {
    if (!(await untilSeen())) return;
    if (outcome === 'success' || outcome === 'failure') {
      navigation.replace(DepositStackRoutes.Response, { success: outcome === 'success' });
      return;
    }
    navigation
      .getParent()
      ?.navigate(
        MainStackRoutes.TabBar,
        outcome === 'profile'
          ? profileScreenParams(ProfileStackRoutes.Profile)
          : { screen: TabBarRoutes.Home },
      );
  };

  return (outcome: PaymentOutcome | undefined): boolean => {
    if (outcome && !hasEnded.current) {
      hasEnded.current = true;
      useRetentionModal.getState().clearScheduled();
      void useProfile.getState().loadProfile();
      void leave(outcome);
    }
    return hasEnded.current;
  };
}
