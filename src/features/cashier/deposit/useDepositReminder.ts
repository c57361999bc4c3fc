import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { usePressLock } from '@/shared/submission';
import { getPresentKey, TRANSFER_LOCK, useDeposits } from '../deposits';
import type { DepositGate } from './useDepositGate';

/** Who leaves without a deposit is asked back, but nobody who could not make one or has one on its way. */
export function useDepositReminder(gate: DepositGate['name']) {
  const schedule = useRetentionModal((state) => state.schedule);
  const clearScheduled = useRetentionModal((state) => state.clearScheduled);
  const { isRunning } = usePressLock(TRANSFER_LOCK);
  const isPaying = useDeposits((state) => !!getPresentKey(state)) || isRunning;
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
