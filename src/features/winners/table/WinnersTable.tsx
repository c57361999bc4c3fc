import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { COLORS, FailedPlaceholder, READABLE_WIDTH, Skeleton, SwitchSelector, Typography } from '@/shared/ui';
import { useNavigateToGame } from '../useNavigateToGame';
import {
  useWinnersTable,
  WINNERS_TABLE_LIMIT,
  type WinnersRow,
  type WinnersTableMode,
} from '../useWinnersTable';
import { getWinKey } from '../winText';
import { WinnersTableRow, WinnersTableRowSkeleton } from './WinnersTableRow';

const WINNERS_TABS = [
  { name: 'nowWin', mode: 'NOW_WIN' },
  { name: 'bestOdds', mode: 'BEST_ODDS' },
  { name: 'topWinners', mode: 'TOP_WINNERS' },
] as const;
type TabName = (typeof WINNERS_TABS)[number]['name'];

type Props = {
  categorySlugs?: string[];
  updateInterval?: number | null;
  title?: string | null;
  /** Names of the tabs from the CMS. */
  customTableNames?: Partial<Record<TabName, string | null>> | null;
};

/** The latest wins, the best and the largest ones. */
export function WinnersTable({ categorySlugs, updateInterval, title, customTableNames }: Props) {
  const { t } = useTranslation('topWinners');
  const [mode, setMode] = useState<WinnersTableMode>('NOW_WIN');
  const table = useWinnersTable({ mode, categorySlugs, updateInterval });
  const playersCurrency = useCurrency();
  const { navigateToGame, openingWin } = useNavigateToGame<WinnersRow>();
  return (
    <View style={styles.table} testID="winners.table">
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <SwitchSelector
        states={WINNERS_TABS.map((tab) => ({
          value: tab.mode,
          title: customTableNames?.[tab.name]?.trim() || t(`tab.${tab.name}`),
        }))}
        onChange={setMode}
        testID="winners.table.tabs"
      />
      <View style={styles.box}>
        {table.isFirstLoad && <WinnersTableSkeleton />}
        {table.hasFailed && (
          <FailedPlaceholder
            onRetry={() => void table.refetch().catch(() => {})}
            testID="winners.table.failed"
          >
            <WinnersTableSkeleton />
          </FailedPlaceholder>
        )}
        {table.rows.map((row, index) => (
          <WinnersTableRow
            key={getWinKey(row, index)}
            row={row}
            mode={mode}
            currency={table.currency || playersCurrency}
            isOpening={row === openingWin}
            onPress={(pressed) => void navigateToGame(pressed)}
          />
        ))}
      </View>
    </View>
  );
}

const WinnersTableSkeleton = () =>
  Array.from({ length: WINNERS_TABLE_LIMIT }, (_, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal rows without a state
    <WinnersTableRowSkeleton key={position} />
  ));

/** Placeholder of the table. */
export const WinnersTablePlaceholder = ({ hasTitle }: { hasTitle: boolean }) => (
  <View style={styles.table}>
    {hasTitle && <Skeleton width={160} height={22} />}
    <Skeleton height={42} borderRadius={21} />
    <View style={styles.box}>
      <WinnersTableSkeleton />
    </View>
  </View>
);

const styles = StyleSheet.create({
  table: { gap: 12, maxWidth: READABLE_WIDTH, marginHorizontal: 16, marginBottom: 32 },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary },
  box: { borderRadius: 16, overflow: 'hidden' },
});
