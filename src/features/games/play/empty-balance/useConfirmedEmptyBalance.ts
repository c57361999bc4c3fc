import { useEffect, useState } from 'react';
import { useProfile } from '@/entities/profile';

const DELAY_MS = 2_000;

const readBalance = () => useProfile.getState().profile?.balance?.amount;

/** Whether the server still reports a balance of zero a moment later: a win may be on its way. */
export function useConfirmedEmptyBalance(enabled: boolean): { confirmed: boolean } {
  const balance = useProfile((state) => state.profile?.balance?.amount);
  const isAwaited = enabled && balance === 0;
  const [confirmed, setConfirmed] = useState(false);

  useEffect(() => {
    if (!isAwaited) return undefined;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const isAnswered = await useProfile.getState().loadProfileInBackground();
      if (isCurrent && isAnswered && readBalance() === 0) setConfirmed(true);
    }, DELAY_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setConfirmed(false);
    };
  }, [isAwaited]);
  return { confirmed };
}
