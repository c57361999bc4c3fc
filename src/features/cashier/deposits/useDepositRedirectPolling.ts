import { useEffect } from 'react';
import { fetchFresh } from '@/shared/api';
import { poll } from '@/shared/lib/poll';
import { useAppActive } from '@/shared/lib/useAppActive';
import { withTimeout } from '@/shared/lib/withTimeout';
import { GetDepositTransactionDocument } from '../api/deposits.federated';
import {
  isAwaitingPage,
  isSettled,
  receiveTransaction,
  stopAwaitingPage,
  takeUpDeposit,
  useRunningDeposit,
} from './runningDeposit';

const ADDRESS_INTERVAL_MS = 500;
const OUTCOME_INTERVAL_MS = 3_000;
/** An answer that takes longer counts as lost, and the next poll follows. */
const ANSWER_LIMIT_MS = 5_000;
const ADDRESS_LIMIT_MS = 60_000;

export async function askTransaction(id: string): Promise<void> {
  const answer = await fetchFresh(GetDepositTransactionDocument, { input: { id } });
  const transaction = answer?.getTransaction?.transaction;
  if (transaction) receiveTransaction(id, transaction);
}

/**
 * Follows the running deposit: first until its payment page has an address, then until the server knows how it ended.
 * Mounted by the deposit stack. In the background nothing is asked.
 */
export function useDepositRedirectPolling(): void {
  useEffect(takeUpDeposit, []);
  const id = useRunningDeposit(({ deposit }) => (deposit && !isSettled(deposit) ? deposit.id : undefined));
  const isAwaiting = useRunningDeposit(({ deposit }) => isAwaitingPage(deposit));
  const isActive = useAppActive();

  useEffect(() => {
    if (!id || !isActive) return undefined;
    return poll(
      () => withTimeout(askTransaction(id), ANSWER_LIMIT_MS),
      isAwaiting ? ADDRESS_INTERVAL_MS : OUTCOME_INTERVAL_MS,
      { atOnce: true },
    );
  }, [id, isAwaiting, isActive]);

  useEffect(() => {
    if (!isAwaiting || !isActive) return undefined;
    const timer = setTimeout(stopAwaitingPage, ADDRESS_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isAwaiting, isActive]);
}
