import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { getPresentKey, isReferenceSent, useDeposits } from '../deposits';
import type { DepositGate } from './useDepositGate';

/**
 * Schedules the pop-up for players who leave without a deposit, but not for one who could not make any or has one
 * running. `closed`: the casino takes no deposits, or its form could not be loaded.
 */
export function useDepositReminder(gate: DepositGate['name'] | 'closed'): void {
  const schedule = useRetentionModal((state) => state.schedule);
  const clearScheduled = useRetentionModal((state) => state.clearScheduled);
  const isPaying = useDeposits((state) => !!getPresentKey(state) || isReferenceSent(state));
  const isAskedBack = !isPaying && (gate === 'open' || gate === 'profile');
  const isKept = !isPaying && gate === 'confirmation';
  useFocusEffect(
    useCallback(() => {
      if (isAskedBack) schedule(RetentionType.Deposit);
      else if (!isKept) clearScheduled();
    }, [isAskedBack, isKept, schedule, clearScheduled]),
  );
}
