import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DinaCardVerificationModal,
  getDinaStatusProps,
  useDinaVerificationRequired,
} from '@/entities/payment-methods';
import { useProfile, useProfileFocusRefresh } from '@/entities/profile';
import { TransactionsHistorySkeleton, useTransactions } from '@/entities/transactions';
import { WithdrawalCard } from '@/entities/withdrawals';
import { ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useOnReturn } from '@/shared/lib/useOnReturn';
import { Button, EmptyComponent, FilteredList, useListFilter } from '@/shared/ui';
import { useSentWithdrawals } from '../request/sentWithdrawals';
import { UnsureNotice } from '../request/UnsureNotice';
import { useWithdrawalsOnTheirWay } from '../request/useUnsureWithdrawals';
import { useProfileNavigation } from '../useProfileNavigation';
import { useDinaPrompt } from './useDinaPrompt';
import { useWithdrawalEntry } from './useWithdrawalEntry';
import { WithdrawalNotices } from './WithdrawalNotices';
import { getFilteredStatuses, withdrawalFilters } from './withdrawalFilters';

/** The player's withdrawals, and the button for a new one. */
export function WithdrawalsScreen() {
  const { t } = useTranslation(['withdrawals', 'profileStackNavigator']);
  const navigation = useProfileNavigation();
  const filter = useListFilter();
  const withdrawals = useTransactions({
    transactionType: 'WITHDRAWAL',
    statuses: getFilteredStatuses(filter.selected),
  });
  const dina = useDinaVerificationRequired();
  const dinaPrompt = useDinaPrompt();
  const entry = useWithdrawalEntry();
  const hasRows = !!withdrawals.data?.length;

  const refresh = () =>
    Promise.all([withdrawals.refetch(), dina.refetch(), useProfile.getState().loadProfileInBackground()]);

  useProfileFocusRefresh();
  useOnReturn(() => void Promise.all([withdrawals.refetch(), dina.refetch()]).catch(() => {}));

  // The player may open this list before his withdrawal is in it, or while one is being cancelled.
  useWithdrawalsOnTheirWay();
  const isFocused = useIsFocused();
  const changes = useSentWithdrawals((state) => state.changes);
  const [changesBefore] = useState(changes);
  const showChange = useEffectEvent(() => {
    if (isFocused) void withdrawals.refetch().catch(() => {});
  });
  useEffect(() => {
    if (changes > changesBefore) showChange();
  }, [changes, changesBefore]);

  const requestButton = (
    <Button
      title={t('withdrawalRequest')}
      onPress={entry.handleWithdraw}
      loading={entry.isChecking}
      disabled={entry.isChecking}
      testID="withdrawals.request.button"
    />
  );

  return (
    <>
      <FilteredList
        title={t('profileStackNavigator:withdrawal')}
        filter={filter}
        options={withdrawalFilters(t)}
        withAllFilter
        withoutDatePicker
        withFilter={hasRows}
        footer={(hasRows || !filter.isEmpty) && requestButton}
        header={<UnsureNotice style={styles.notice} />}
        pages={{ ...withdrawals, refetch: refresh }}
        keyOf={({ id }) => id}
        renderItem={(row) => (
          <WithdrawalCard
            data={row}
            {...getDinaStatusProps(dina, row, `withdrawals.list.item.${row.id}.dinaHint`)}
          />
        )}
        placeholder={<TransactionsHistorySkeleton />}
        empty={
          <View style={styles.empty}>
            <EmptyComponent title={t('noTransactions')} />
            {requestButton}
          </View>
        }
        name="withdrawals"
        testID="withdrawals.container"
      />
      <WithdrawalNotices {...entry} />
      <DinaCardVerificationModal
        isVisible={dinaPrompt.isVisible}
        onClose={dinaPrompt.close}
        onVerify={() => {
          dinaPrompt.close();
          navigation.navigate(ProfileStackRoutes.Payments);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ notice: { marginBottom: 8 }, empty: { flexGrow: 1, gap: 16 } });
