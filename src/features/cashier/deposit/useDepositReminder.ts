import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { usePressLock } from '@/shared/submission';
import { useRunningDeposit } from '../deposits';
import type { DepositGate } from './useDepositGate';
import { DEPOSIT_LOCK } from './useOnlineDeposit';

/** Who leaves without a deposit is asked back, but nobody who could not make one or has one on its way. */
export function useDepositReminder(gate: DepositGate['name']) {
  const schedule = useRetentionModal((state) => state.schedule);
  const clearScheduled = useRetentionModal((state) => state.clearScheduled);
  // From the press on, whether the casino has answered or not.
  const { isRunning } = usePressLock(DEPOSIT_LOCK);
  const isPaying = useRunningDeposit(({ deposit }) => !!deposit) || isRunning;
  const isAskedBack = !isPaying && (gate === 'open' || gate === 'profile');
  const isKept = !isPaying && gate === 'confirmation';
  useFocusEffect(
    useCallback(() => {
      if (isAskedBack) schedule(RetentionType.Deposit);
      else if (!isKept) clearScheduled();
    }, [isAskedBack, isKept, schedule, clearScheduled]),
  );
  return { clearScheduled };
}
