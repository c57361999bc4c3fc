import { getDinaStatusProps, useDinaVerificationRequired } from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { TransactionsHistorySkeleton, useTransactions, WalletTransactionCard } from '@/entities/transactions';
import { useTranslation } from '@/shared/i18n';
import { useOnReturn } from '@/shared/lib/useOnReturn';
import { EmptyComponent, FilteredList, useListFilter } from '@/shared/ui';

/** All transactions that moved the player's money. */
export function TransactionsHistoryScreen() {
  const { t } = useTranslation(['transactions', 'profileStackNavigator']);
  const filter = useListFilter();
  const transactions = useTransactions({ from: filter.from, to: filter.to });
  const dina = useDinaVerificationRequired();

  const refresh = () =>
    Promise.all([transactions.refetch(), dina.refetch(), useProfile.getState().loadProfile()]);

  useOnReturn(() => {
    void useProfile.getState().loadProfileInBackground();
    Promise.all([transactions.refetch(), dina.refetch()]).catch(() => {});
  });

  return (
    <FilteredList
      title={t('profileStackNavigator:transactionHistory')}
      filter={filter}
      pages={{ ...transactions, refetch: refresh }}
      keyOf={({ id }) => id}
      renderItem={(row) => (
        <WalletTransactionCard
          data={row}
          {...getDinaStatusProps(dina, row, `transactions.history.list.item.${row.id}.dinaHint`)}
        />
      )}
      placeholder={<TransactionsHistorySkeleton />}
      empty={<EmptyComponent title={t('noTransactions')} />}
      name="transactions.history"
      testID="transactions-history-screen"
    />
  );
}
