import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import {
  DinaVerificationHint,
  shouldShowDinaVerificationHint,
  useDinaVerificationRequired,
} from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import {
  useTransactions,
  type WalletTransaction,
  WalletTransactionCard,
  WalletTransactionCardSkeleton,
} from '@/entities/transactions';
import { useTranslation } from '@/shared/i18n';
import { COLORS, EmptyComponent, FilteredList, useListFilter } from '@/shared/ui';
import { Placeholders } from './Placeholders';

/** All that moved the player's money. */
export function TransactionsHistoryScreen() {
  const { t } = useTranslation(['transactions', 'profileStackNavigator']);
  const filter = useListFilter();
  const transactions = useTransactions({ from: filter.from, to: filter.to });
  const dina = useDinaVerificationRequired();

  const refresh = () =>
    Promise.all([transactions.refetch(), dina.refetch(), useProfile.getState().loadProfile()]);

  const hasFocusedBefore = useRef(false);
  const onFocus = useEffectEvent(() => {
    // The first time everything loads by itself.
    if (hasFocusedBefore.current) {
      void useProfile.getState().loadProfileInBackground();
      Promise.all([transactions.refetch(), dina.refetch()]).catch(() => {});
    }
    hasFocusedBefore.current = true;
  });
  useFocusEffect(useCallback(() => onFocus(), []));

  const renderRow = (row: WalletTransaction) => {
    const isWaiting = shouldShowDinaVerificationHint({ ...dina, status: row.status, type: row.type });
    const hintID = `transactions.history.list.item.${row.id}.dinaHint`;
    return (
      <WalletTransactionCard
        data={row}
        statusAccessory={isWaiting && <DinaVerificationHint key={row.id} testID={hintID} />}
        statusColorOverride={isWaiting ? COLORS.State.Orange : undefined}
      />
    );
  };

  return (
    <FilteredList
      title={t('profileStackNavigator:transactionHistory')}
      filter={filter}
      pages={{ ...transactions, refetch: refresh }}
      keyOf={({ id }) => id}
      renderItem={renderRow}
      placeholder={<Placeholders of={WalletTransactionCardSkeleton} />}
      empty={<EmptyComponent title={t('noTransactions')} />}
      name="transactions.history"
      testID="transactions-history-screen"
    />
  );
}
