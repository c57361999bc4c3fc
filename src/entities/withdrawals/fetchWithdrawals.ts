import { GetUserFinancialTransactionsDocument, type WalletTransaction } from '@/entities/transactions';
import { apolloClient } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';

/** The player's newest withdrawals as the server has them now. Leaves the lists on screen as they are. */
export async function fetchWithdrawals(pageSize = 10): Promise<readonly WalletTransaction[]> {
  const { data } = await apolloClient.query({
    query: GetUserFinancialTransactionsDocument,
    variables: { input: { page: 1, pageSize, transactionType: 'WITHDRAWAL' } },
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  const page = data?.getFinTransactions;
  if (!page) throw new Error('The server does not list the withdrawals');
  // Without any withdrawals there may be no list either.
  return keepGood(page.items);
}
