import { useQuery } from '@apollo/client/react';
import { GetWithdrawalsCountDocument } from '../api/withdrawalsTotal.federated';

export type WithdrawalsTotal = Pick<ReturnType<typeof useGetWithdrawalsTotal>, 'total' | 'loading'>;

/** How much is in withdrawals that have not been paid yet. `load` reloads it. */
export function useGetWithdrawalsTotal() {
  const { data, loading, refetch } = useQuery(GetWithdrawalsCountDocument);
  return { total: data?.getWithdrawalsCount?.count ?? undefined, loading, load: refetch };
}
