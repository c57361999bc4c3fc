import { apolloClient } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { rememberPlayer } from '@/shared/session';
import { isRefusal } from '@/shared/submission';
import { CreateDepositAsyncDocument, CreateDepositDocument } from '../api/deposits.federated';
import { beginDeposit } from './runningDeposit';

/** The minor units of an amount as it was typed. */
export const toMinorUnits = (amount: string): number => Math.round(Number.parseFloat(amount) * 100);

/**
 * Has the server create a deposit, and follows it from then on. Where the payment may already wait on the player's
 * phone, a lost answer is followed up too: nobody knows whether he is about to pay.
 */
export async function createDepositAsync(
  input: VariablesOf<typeof CreateDepositAsyncDocument>['input'],
  stage: 'address' | 'outside',
): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    const { data } = await apolloClient.mutate({
      mutation: CreateDepositAsyncDocument,
      variables: { input },
    });
    const created = data?.createDepositAsync;
    const id = created?.transactionId ?? undefined;
    if (!created || (stage === 'address' && !id)) throw new Error('The server answered without a deposit');
    if (isSamePlayer()) beginDeposit({ id, stage });
  } catch (failure) {
    if (stage === 'outside' && !isRefusal(failure) && isSamePlayer())
      beginDeposit({ stage, state: 'unknown' });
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
