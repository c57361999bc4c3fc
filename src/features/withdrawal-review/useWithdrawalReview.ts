import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { usePopUpConfiguration } from '@/entities/popups';
import { useAuth } from '@/entities/session';
import { useCancellableWithdrawals } from '@/entities/withdrawals';
import { useOnAppReturn } from '@/shared/lib/useOnAppReturn';

/** Reminds a player of withdrawals that he can still cancel. Each header has its own and opens it by itself. */
export function useWithdrawalReview() {
  const isSignedIn = useAuth((state) => state.ready && state.isAuth);
  const { popUpConfiguration } = usePopUpConfiguration();
  const isAsked = isSignedIn && popUpConfiguration?.withdrawalPopUp?.enabled === true;
  const { count, totalAmount, currency, refetch } = useCancellableWithdrawals({ skip: !isAsked });
  // They may have been paid, or cancelled on another phone.
  const refresh = () => void (isAsked && refetch().catch(() => {}));
  useOnAppReturn(refresh);
  const { isDuplicate } = useKycDuplicate();
  const canShow = isAsked && count > 0 && !isDuplicate;

  const [isOpen, setIsOpen] = useState(false);
  // It stays closed when there is something to show again.
  if (isOpen && !canShow) setIsOpen(false);
  // Nor when the player comes back from the screen of a link.
  useFocusEffect(useCallback(() => () => setIsOpen(false), []));

  return {
    canShow,
    count,
    totalAmount,
    currency,
    isOpen,
    open: () => {
      setIsOpen(true);
      refresh();
    },
    close: () => setIsOpen(false),
  };
}
