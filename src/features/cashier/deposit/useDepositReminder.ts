import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { useRunningDeposit } from '../deposits';
import type { DepositGate } from './useDepositGate';

const PAYING: readonly (string | undefined)[] = ['page', 'left', 'outside'];

/** Who leaves without a deposit is asked back, but nobody who could not make one or has been to a payment page. */
export function useDepositReminder(gate: DepositGate['name']) {
  const { schedule, clearScheduled } = useRetentionModal.getState();
  const hasPaid = useRunningDeposit(({ deposit }) => PAYING.includes(deposit?.stage));
  const isAskedBack = !hasPaid && (gate === 'open' || gate === 'profile');
  const isKept = !hasPaid && gate === 'confirmation';
  useFocusEffect(
    useCallback(() => {
      if (isAskedBack) schedule(RetentionType.Deposit);
      else if (!isKept) clearScheduled();
    }, [isAskedBack, isKept, schedule, clearScheduled]),
  );
  return { clearScheduled };
}
