import { useQuery } from '@apollo/client/react';
import { GetCancellableWithdrawalsDocument } from './api/withdrawals.federated';

/** How many of the player's withdrawals he can still take back, and their sum. Nothing is asked while `skip` holds. */
export function useCancellableWithdrawals({ skip = false }: { skip?: boolean } = {}) {
  const { data, loading, refetch } = useQuery(GetCancellableWithdrawalsDocument, {
    skip,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const summary = skip ? undefined : data?.getCancellableWithdrawals;
  return {
    count: summary?.count ?? 0,
    totalAmount: summary?.totalAmount ?? 0,
    currency: summary?.currency ?? null,
    loading,
    refetch,
  };
}
