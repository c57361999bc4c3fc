import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useProfile } from '@/entities/profile';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import type { Pages } from '@/shared/ui';
import {
  GetUserFinancialTransactionsDocument,
  type WalletTransactionFragmentDoc,
} from './api/transactions.federated';

export type WalletTransaction = DocumentType<typeof WalletTransactionFragmentDoc>;

type Input = VariablesOf<typeof GetUserFinancialTransactionsDocument>['input'];
type Filter = Omit<Input, 'page' | 'pageSize'>;

/** The player's money transactions, newest first: all of them, or those that `filter` names. */
export function useTransactions(filter: Filter = {}): Pages<WalletTransaction> {
  const hasPlayer = useProfile(({ profile }) => profile != null);
  const input: Input = { ...filter, page: 1, pageSize: 10 };
  const { data, error, networkStatus, refetch, fetchMore } = useQuery(GetUserFinancialTransactionsDocument, {
    variables: { input },
    skip: !hasPlayer,
    fetchPolicy: 'network-only',
  });
  const answer = data?.getFinTransactions;
  return {
    data: data && (answer?.items ?? null),
    listId: JSON.stringify(filter),
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    error,
    refetch: () => refetch(),
    hasNextPage: answer?.nextPage != null,
    loadNextPage: () => fetchMore({ variables: { input: { ...input, page: (answer?.page ?? 1) + 1 } } }),
  };
}
