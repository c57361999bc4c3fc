import { useRef } from 'react';
import { useProfile } from '@/entities/profile';
import { MainStackRoutes, ProfileStackRoutes, rootNavigationRef, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { showToastError, showToastSuccess } from '@/shared/ui';
import type { PaymentOutcome } from '../../getPaymentOutcome';
import { useProfileNavigation } from '../useProfileNavigation';

/**
 * Ends a withdrawal on its payment page. Runs once, although each address is reported twice. Also removes the page
 * and the form from the stack.
 */
export function useWithdrawalEnd() {
  const { t } = useTranslation('withdrawals');
  const navigation = useProfileNavigation();
  const hasEnded = useRef(false);

  return (outcome: PaymentOutcome | undefined): boolean => {
    if (hasEnded.current) return true;
    if (!outcome) return false;
    hasEnded.current = true;
    void useProfile.getState().loadProfile();
    navigation.popTo(outcome === 'profile' ? ProfileStackRoutes.Profile : ProfileStackRoutes.Withdrawal);
    if (outcome !== 'profile') {
      rootNavigationRef.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Home });
    }
    if (outcome === 'success') showToastSuccess(t('withdrawalSuccess'));
    if (outcome === 'failure') showToastError(t('withdrawalFailed'));
    return true;
  };
}
