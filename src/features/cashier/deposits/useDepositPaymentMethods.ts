import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import { hasId, keepGood } from '@/shared/lib/keepGood';
import { DepositPaymentMethodsDocument } from '../api/deposits.federated';

/** The ways in which the player can pay in. `isKnown`: the server has answered, and an empty list means none. */
export function useDepositPaymentMethods(provider?: string) {
  const { data, loading, error, refetch } = useQuery(DepositPaymentMethodsDocument, {
    variables: { input: provider ? { provider } : {} },
    fetchPolicy: 'cache-and-network',
    context: { needsAnswer: true },
  });
  const items = data?.getDepositPaymentMethods?.items;
  const depositPaymentMethods = useMemo(() => keepGood(items, hasId), [items]);
  return { depositPaymentMethods, isKnown: !!items, loading: loading && !items, error, refetch };
}
