import { useProfile } from '@/entities/profile';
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
  const hasPlayer = useProfile(({ profile }) => profile != null);
  return usePagedQuery(GetUserFinancialTransactionsDocument, {
    variablesOf: (page) => ({ input: { ...filter, page, pageSize: 10 } }),
    read: ({ getFinTransactions }) => getFinTransactions,
    skip: !hasPlayer,
  });
}
