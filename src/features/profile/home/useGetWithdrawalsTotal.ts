import { useQuery } from '@apollo/client/react';
import { GetWithdrawalsCountDocument } from '../api/withdrawalsTotal.federated';

export type WithdrawalsTotal = Pick<ReturnType<typeof useGetWithdrawalsTotal>, 'total' | 'loading'>;

/** How much waits in withdrawals that the player has asked for. `load` asks the server anew. */
export function useGetWithdrawalsTotal() {
  const { data, loading, refetch } = useQuery(GetWithdrawalsCountDocument);
  return { total: data?.getWithdrawalsCount?.count ?? undefined, loading, load: refetch };
}
