import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { usePressLock } from '@/shared/submission';
import { getPresentKey, TRANSFER_LOCK, useDeposits } from '../deposits';
import type { DepositGate } from './useDepositGate';

/**
 * Schedules the pop-up for players who leave without a deposit, but not for one who could not make any or has one
 * running.
 */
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
