import { apolloClient } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { CreateDepositDocument } from '../api/deposits.federated';

/** Tells the casino of a transfer that the player has made by hand. */
export async function createManualDeposit(
  variables: VariablesOf<typeof CreateDepositDocument>,
): Promise<void> {
  const { data } = await apolloClient.mutate({ mutation: CreateDepositDocument, variables });
  if (!data?.createDeposit) throw new Error('The server answered without a deposit');
}
