import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DinaCardVerificationModal,
  DinaVerificationHint,
  shouldShowDinaVerificationHint,
  useDinaVerificationRequired,
} from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { useTransactions, WalletTransactionCardSkeleton } from '@/entities/transactions';
import { WithdrawalCard } from '@/entities/withdrawals';
import { ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import {
  Button,
  COLORS,
  EmptyComponent,
  type FilterOption,
  FilterPanel,
  type FilterPanelHandle,
  FilterTagsList,
  PagedList,
  Screen,
} from '@/shared/ui';
import { useProfileNavigation } from '../useProfileNavigation';
import { useDinaPrompt } from './useDinaPrompt';
import { useWithdrawalEntry } from './useWithdrawalEntry';
import { WithdrawalNotices } from './WithdrawalNotices';
import { getFilteredStatuses, withdrawalFilters } from './withdrawalFilters';

/** The player's withdrawals, and the door to a new one. */
export function WithdrawalsScreen() {
  const { t } = useTranslation(['withdrawals', 'profileStackNavigator', 'searchInput']);
  const navigation = useProfileNavigation();
  const [filters, setFilters] = useState<readonly FilterOption[]>([]);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const panel = useRef<FilterPanelHandle>(null);
  const withdrawals = useTransactions({
    transactionType: 'WITHDRAWAL',
    statuses: getFilteredStatuses(filters),
  });
  const dina = useDinaVerificationRequired();
  const dinaPrompt = useDinaPrompt();
  const entry = useWithdrawalEntry();
  const hasRows = !!withdrawals.data?.length;

  const refresh = () =>
    Promise.all([withdrawals.refetch(), dina.refetch(), useProfile.getState().loadProfileInBackground()]);

  const wasSeen = useRef(false);
  const refreshOnReturn = useEffectEvent(() => {
    // The first look loads everything by itself.
    if (wasSeen.current) refresh().catch(() => {});
    else void useProfile.getState().loadProfileInBackground();
    wasSeen.current = true;
  });
  useFocusEffect(useCallback(() => refreshOnReturn(), []));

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
    <Screen
      header={{
        title: t('profileStackNavigator:withdrawal'),
        withFilter: hasRows || isFilterOpen,
        isFilterOpened: isFilterOpen,
        onFilterPress: () => setFilterOpen(true),
        testID: 'withdrawals.header',
      }}
      scrolls={false}
      footer={hasRows && !isFilterOpen ? requestButton : undefined}
      testID="withdrawals.container"
    >
      {filters.length > 0 && (
        <View style={styles.chips}>
          <FilterTagsList
            filtersList={filters}
            onTagClose={(option) => panel.current?.closeFilter(option)}
            onDateTagClose={() => {}}
            testID="withdrawals.filters"
          />
        </View>
      )}
      <PagedList
        pages={{ ...withdrawals, refetch: refresh }}
        keyOf={({ id }) => id}
        renderItem={(row) => {
          const isWaiting = shouldShowDinaVerificationHint({ ...dina, status: row.status, type: row.type });
          return (
            <WithdrawalCard
              data={row}
              statusAccessory={
                isWaiting ? (
                  <DinaVerificationHint key={row.id} testID={`withdrawals.list.item.${row.id}.dinaHint`} />
                ) : undefined
              }
              statusColorOverride={isWaiting ? COLORS.State.Orange : undefined}
            />
          );
        }}
        placeholder={<Placeholder />}
        empty={
          filters.length > 0 ? (
            <Text style={styles.nothing}>{t('searchInput:nothingFound')}</Text>
          ) : (
            <View style={styles.empty}>
              <EmptyComponent title={t('noTransactions')} />
              {requestButton}
            </View>
          )
        }
        testID="withdrawals.list"
      />
      <View
        style={[styles.panel, !isFilterOpen && styles.hidden]}
        testID="withdrawals.filters.panel.container"
      >
        <FilterPanel
          ref={panel}
          isVisible={isFilterOpen}
          filters={withdrawalFilters(t)}
          withAllFilter
          withoutDatePicker
          onConfirm={(_from, _to, selected) => {
            setFilters(selected);
            setFilterOpen(false);
          }}
          onClose={() => setFilterOpen(false)}
          testID="withdrawals.filters.panel"
        />
      </View>
      <WithdrawalNotices {...entry} />
      <DinaCardVerificationModal
        isVisible={dinaPrompt.isVisible}
        onClose={dinaPrompt.close}
        onVerify={() => {
          dinaPrompt.close();
          navigation.navigate(ProfileStackRoutes.Payments);
        }}
      />
    </Screen>
  );
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    {Array.from({ length: 10 }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: ten equal blocks
      <WalletTransactionCardSkeleton key={index} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  chips: { paddingHorizontal: 16, paddingBottom: 8 },
  placeholder: { gap: 8 },
  empty: { flexGrow: 1, gap: 16 },
  nothing: { padding: 52, color: COLORS.Text.Info, textAlign: 'center' },
  panel: { position: 'absolute', top: 0, right: 0, left: 0, maxHeight: '100%' },
  hidden: { display: 'none' },
});
