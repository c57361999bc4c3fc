import { useEffect } from 'react';
import { dispatchDeposit, getPresentKey, useDeposits } from '../deposits';

/** The calling component shows the payment page: as long as it is there, so is the player. */
export function usePaymentPage(): void {
  useEffect(() => {
    const key = getPresentKey(useDeposits.getState());
    if (!key) return undefined;
    dispatchDeposit({ type: 'pageOpened', key });
    return () => dispatchDeposit({ type: 'pageLeft', key });
  }, []);
}
