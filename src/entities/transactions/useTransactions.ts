import { useProfileLoad } from '@/entities/profile';
import { usePagedQuery } from '@/shared/api';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import {
  GetUserFinancialTransactionsDocument,
  type WalletTransactionFragmentDoc,
} from './api/transactions.federated';

export type WalletTransaction = DocumentType<typeof WalletTransactionFragmentDoc>;

type Input = VariablesOf<typeof GetUserFinancialTransactionsDocument>['input'];

/** The player's money transactions, newest first: all of them, or those that `filter` names. */
export function useTransactions(filter: Omit<Input, 'page' | 'pageSize'> = {}) {
  const { data: profile, ...profileLoad } = useProfileLoad();
  const pages = usePagedQuery(GetUserFinancialTransactionsDocument, {
    variablesOf: (page) => ({ input: { ...filter, page, pageSize: 10 } }),
    read: ({ getFinTransactions }) => getFinTransactions,
    skip: !profile,
  });
  // The list waits for the profile: when that cannot be loaded, the list cannot either.
  return profile ? pages : { ...pages, ...profileLoad, data: profile };
}
