import { apolloClient } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import {
  CancelWithdrawalDocument,
  CreateWithdrawalDocument,
  GetCancellableWithdrawalsDocument,
} from './api/withdrawals.federated';

/** What the server has done stays done, whatever becomes of the summary that is read anew behind it. */
const refreshSummary = () =>
  apolloClient
    .query({ query: GetCancellableWithdrawalsDocument, fetchPolicy: 'network-only' })
    .catch(() => {});

/** Asks for a payout. The answer comes with the new count of withdrawals that can be cancelled; fails as the request does. */
export async function createWithdrawal(input: VariablesOf<typeof CreateWithdrawalDocument>['input']) {
  const { data } = await apolloClient.mutate({ mutation: CreateWithdrawalDocument, variables: { input } });
  await refreshSummary();
  return data?.createWithdrawal;
}

export async function cancelWithdrawal(withdrawalId: number) {
  const { data } = await apolloClient.mutate({
    mutation: CancelWithdrawalDocument,
    variables: { withdrawalId },
  });
  await refreshSummary();
  return data?.cancelWithdrawal;
}
