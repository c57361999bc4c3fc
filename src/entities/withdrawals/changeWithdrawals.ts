import { apolloClient } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { withTimeout } from '@/shared/lib/withTimeout';
import {
  CancelWithdrawalDocument,
  CreateWithdrawalDocument,
  GetCancellableWithdrawalsDocument,
} from './api/withdrawals.federated';

const SUMMARY_LIMIT_MS = 3_000;

/** Reloads how many withdrawals can be cancelled. Never fails. */
export const refreshSummary = (): Promise<unknown> =>
  apolloClient
    .query({ query: GetCancellableWithdrawalsDocument, fetchPolicy: 'network-only' })
    .catch(() => {});

/** Reloads the summary after a change, even if the answer got lost. If that fails, the change still counts. */
async function thenRefreshSummary<Answer>(change: Promise<Answer>): Promise<Answer> {
  try {
    const answer = await change;
    await withTimeout(refreshSummary(), SUMMARY_LIMIT_MS);
    return answer;
  } catch (failure) {
    void refreshSummary();
    throw failure;
  }
}

/** Asks for a payout. The answer comes with the new count of withdrawals that can be cancelled; fails as the request does. */
export async function createWithdrawal(input: VariablesOf<typeof CreateWithdrawalDocument>['input']) {
  const { data } = await thenRefreshSummary(
    apolloClient.mutate({ mutation: CreateWithdrawalDocument, variables: { input } }),
  );
  return data?.createWithdrawal;
}

export async function cancelWithdrawal(withdrawalId: number) {
  const { data } = await thenRefreshSummary(
    apolloClient.mutate({ mutation: CancelWithdrawalDocument, variables: { withdrawalId } }),
  );
  return data?.cancelWithdrawal;
}
