import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useMemo } from 'react';
import type { DocumentType } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { GetBankAccountsDocument } from './api/bankAccounts.federated';
import { newestFirst } from './newestFirst';

type Answer = DocumentType<typeof GetBankAccountsDocument>;
export type BankAccount = NonNullable<NonNullable<Answer['getBankAccounts']>['bankAccounts']>[number];

/** @public */
export const sortBankAccountsByCreatedAtDesc = (accounts: readonly BankAccount[]): BankAccount[] =>
  newestFirst(accounts);

/** The player's bank accounts, the newest first. `loading` is the first load only. */
export function useBankAccounts({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, networkStatus, refetch } = useQuery(GetBankAccountsDocument, {
    skip: !enabled,
    fetchPolicy: 'network-only',
    context: { needsAnswer: true },
  });
  const answer = data?.getBankAccounts;
  const fetched = answer?.bankAccounts;
  const bankAccounts = useMemo(() => newestFirst(keepGood(fetched)), [fetched]);
  return {
    /** Undefined until the server has answered, null when the answer lacks the accounts. */
    data: answer ? bankAccounts : data && null,
    bankAccounts,
    canAddBankAccount: answer?.canAddBankAccount ?? true,
    error,
    loading: enabled && networkStatus === NetworkStatus.loading,
    isRefetching: enabled && networkStatus === NetworkStatus.refetch,
    refetch,
  };
}
