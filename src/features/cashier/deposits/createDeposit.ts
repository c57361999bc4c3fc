import { apolloClient } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { rememberPlayer } from '@/shared/session';
import { isRefusal } from '@/shared/submission';
import { CreateDepositAsyncDocument, CreateDepositDocument } from '../api/deposits.federated';
import { beginDeposit, forgetDeposit, useRunningDeposit } from './runningDeposit';

/** The minor units of an amount as it was typed. */
export const toMinorUnits = (amount: string): number => Math.round(Number.parseFloat(amount) * 100);

type Input = VariablesOf<typeof CreateDepositAsyncDocument>['input'];

async function send(input: Input): Promise<{ id: string | undefined }> {
  const { data } = await apolloClient.mutate({ mutation: CreateDepositAsyncDocument, variables: { input } });
  if (!data?.createDepositAsync) throw new Error('The server answered without a deposit');
  return { id: data.createDepositAsync.transactionId ?? undefined };
}

/** Has the server create a deposit that is paid on a page, whose address it looks for from then on. */
export async function createPageDeposit(input: Input): Promise<void> {
  const isSamePlayer = rememberPlayer();
  if (useRunningDeposit.getState().deposit?.stage === 'missing') forgetDeposit();
  try {
    const { id } = await send(input);
    if (!id) throw new Error('The server answered without a transaction');
    if (isSamePlayer()) beginDeposit({ id, stage: 'address' });
  } catch (failure) {
    // The player reads that nobody knows, also when he comes back, and is not reminded of a deposit.
    if (!isRefusal(failure) && isSamePlayer()) beginDeposit({ stage: 'missing', state: 'unknown' });
    throw failure;
  }
}

/**
 * Has the server ask for the money on the player's phone. From the moment in which it is sent he may be about to pay,
 * whether we hear of it or not: only a refusal says that there is nothing to pay.
 */
export async function createPhoneDeposit(input: Input): Promise<void> {
  const isSamePlayer = rememberPlayer();
  beginDeposit({ stage: 'outside', state: 'unknown' });
  try {
    const { id } = await send(input);
    if (isSamePlayer()) beginDeposit({ id, stage: 'outside' });
  } catch (failure) {
    if (isRefusal(failure) && isSamePlayer()) forgetDeposit();
    throw failure;
  }
}

/** Tells the casino of a transfer that the player has made by hand. */
export async function createManualDeposit(
  variables: VariablesOf<typeof CreateDepositDocument>,
): Promise<void> {
  const { data } = await apolloClient.mutate({ mutation: CreateDepositDocument, variables });
  if (!data?.createDeposit) throw new Error('The server answered without a deposit');
}
