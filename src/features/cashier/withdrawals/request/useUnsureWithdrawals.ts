import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { fetchWithdrawals } from '@/entities/withdrawals';
import { poll } from '@/shared/lib/poll';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import {
  receiveWithdrawals,
  type SentWithdrawal,
  takeUpSentWithdrawals,
  useSentWithdrawals,
} from './sentWithdrawals';

const INTERVAL_MS = 3_000;

const isUnsure = ({ id, isSending }: SentWithdrawal) => !id && !isSending;

/** Requests whose answer got lost and which may still go through. */
export const useUnsureWithdrawals = (): readonly SentWithdrawal[] =>
  useSentWithdrawals(({ sent }) => sent).filter(isUnsure);

/**
 * Polls the server's list, while the calling screen is focused, until every request is settled. `onArrived`: a
 * request without an answer has become a withdrawal.
 */
export function useWithdrawalsOnTheirWay(onArrived?: () => void): void {
  useEffect(takeUpSentWithdrawals, []);
  // A form that is sending checks this itself.
  const isWaiting = useSentWithdrawals(
    ({ sent }) => sent.length > 0 && !sent.some(({ isSending }) => isSending),
  );
  const look = useLatestCallback(async (isWanted: () => boolean) => {
    const listed = await fetchWithdrawals();
    if (!isWanted()) return;
    const unsure = useSentWithdrawals.getState().sent.filter(isUnsure);
    const found = receiveWithdrawals(listed);
    if (unsure.some(({ sentAt }) => found.has(sentAt))) onArrived?.();
  });
  useFocusEffect(
    useCallback(() => (isWaiting ? poll(look, INTERVAL_MS, { atOnce: true }) : undefined), [isWaiting, look]),
  );
}
