import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import type { DocumentType } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { WithdrawalPaymentMethodsDocument } from '../../api/withdrawalMethods.federated';

type Answer = DocumentType<typeof WithdrawalPaymentMethodsDocument>;
export type WithdrawalMethod = NonNullable<
  NonNullable<NonNullable<Answer['getWithdrawalPaymentMethods']>['items']>[number]
>;

/** The methods for withdrawals; each form that opens requests them. `isKnown`: the server has answered. */
export function useWithdrawalPaymentMethods({ provider }: { provider: string }) {
  const { data, loading, error, refetch } = useQuery(WithdrawalPaymentMethodsDocument, {
    variables: { input: { provider } },
    fetchPolicy: 'no-cache',
    context: { needsAnswer: true },
  });
  const items = data?.getWithdrawalPaymentMethods?.items;
  const withdrawalPaymentMethods = useMemo(
    () => keepGood(items, (method): method is WithdrawalMethod => !!method?.id),
    [items],
  );
  return { withdrawalPaymentMethods, isKnown: !!items, loading, error, refetch };
}
