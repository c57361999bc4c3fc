import { VerificationRequiredModal } from '@/entities/payment-methods';
import { NoDepositsWithdrawalModal } from '@/entities/withdrawals';
import { ProfileStackRoutes } from '@/navigation/routes';
import { useProfileNavigation } from '../useProfileNavigation';
import type { WithdrawalEntry } from './useWithdrawalEntry';

/** Why the player cannot withdraw yet, and the way to change that. */
export function WithdrawalNotices({ notice, isNoticeVisible, closeNotice }: WithdrawalEntry) {
  const navigation = useProfileNavigation();
  const isForDeposits = notice === 'no_deposits';
  return (
    <>
      <VerificationRequiredModal
        isVisible={isNoticeVisible && !isForDeposits}
        variant={isForDeposits ? undefined : notice}
        onClose={closeNotice}
        onContinue={() => {
          closeNotice();
          navigation.navigate(ProfileStackRoutes.Payments);
        }}
      />
      <NoDepositsWithdrawalModal isVisible={isNoticeVisible && isForDeposits} onClose={closeNotice} />
    </>
  );
}
