import { useRef } from 'react';
import { useProfile } from '@/entities/profile';
import { MainStackRoutes, ProfileStackRoutes, rootNavigationRef, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { showToastError, showToastSuccess } from '@/shared/ui';
import type { PaymentOutcome } from '../../getPaymentOutcome';
import { useProfileNavigation } from '../useProfileNavigation';

/**
 * Ends a withdrawal on its payment page: once, although each address is reported twice. The player learns the outcome
 * at once and leaves when he is back on the page. Also removes the page and the form from the stack.
 */
export function useWithdrawalEnd() {
  const { t } = useTranslation('withdrawals');
  const navigation = useProfileNavigation();
  const untilSeen = useUntilSeen();
  const hasEnded = useRef(false);

  const leave = async (isForProfile: boolean) => {
    if (!(await untilSeen())) return;
    navigation.popTo(isForProfile ? ProfileStackRoutes.Profile : ProfileStackRoutes.Withdrawal);
    // The page is gone, and could not navigate any more.
    if (!isForProfile) rootNavigationRef.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Home });
  };

  return (outcome: PaymentOutcome | undefined): boolean => {
    if (hasEnded.current) return true;
    if (!outcome) return false;
    hasEnded.current = true;
    void useProfile.getState().loadProfile();
    void leave(outcome === 'profile');
    if (outcome === 'success') showToastSuccess(t('withdrawalSuccess'));
    if (outcome === 'failure') showToastError(t('withdrawalFailed'));
    return true;
  };
}
