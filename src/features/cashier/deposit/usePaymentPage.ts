import { useEffect } from 'react';
import { dispatchDeposit, getPresentKey, useDeposits } from '../deposits';

/** Marks the player as being on the payment page while the calling component is mounted. */
export function usePaymentPage(): void {
  useEffect(() => {
    const key = getPresentKey(useDeposits.getState());
    if (!key) return undefined;
    dispatchDeposit({ type: 'pageOpened', key });
    return () => dispatchDeposit({ type: 'pageLeft', key });
  }, []);
}
