import { GetUserFinancialTransactionsDocument, type WalletTransaction } from '@/entities/transactions';
import { apolloClient } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { withTimeout } from '@/shared/lib/withTimeout';

/** An answer that takes longer counts as none. */
const ANSWER_LIMIT_MS = 5_000;
const INTERVAL_MS = 500;

/** The player's newest withdrawals as the server has them now. Leaves the lists on screen as they are. */
export async function fetchWithdrawals(pageSize = 10): Promise<readonly WalletTransaction[]> {
  const request = apolloClient.query({
    query: GetUserFinancialTransactionsDocument,
    variables: { input: { page: 1, pageSize, transactionType: 'WITHDRAWAL' } },
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  const items = (await withTimeout(request, ANSWER_LIMIT_MS))?.data?.getFinTransactions?.items;
  if (!items) throw new Error('The server does not list the withdrawals');
  return keepGood(items);
}

/** Looks for a withdrawal until it is there or the time is up: the server books a new one a moment after its answer. */
export async function awaitWithdrawal(
  find: (withdrawals: readonly WalletTransaction[]) => WalletTransaction | undefined,
  limitMs: number,
): Promise<WalletTransaction | undefined> {
  const end = Date.now() + limitMs;
  for (;;) {
    const found = find(await fetchWithdrawals().catch(() => []));
    if (found || Date.now() + INTERVAL_MS > end) return found;
    await new Promise((resolve) => setTimeout(resolve, INTERVAL_MS));
  }
}
