import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { deviceLanguage, useTranslation } from '@/shared/i18n';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { Button, COLORS } from '@/shared/ui';
import { NO_PRIZE_SECTOR_TYPE, type WheelSpinItem } from '../model';
import { WHEEL_COLORS, WHEEL_FONT } from '../style/theme';
import { WheelText } from '../style/WheelText';
import { useWheel } from '../useWheel';
import { formatSpinDate } from './spinDate';
import { WheelCard } from './WheelCard';

/** The player's latest spins. They stay during a reload, also a failed one. */
export function WheelResults() {
  const { spins, spinsLoading, spinsError, loadSpins } = useWheel();
  useEffect(() => void loadSpins(), [loadSpins]);
  useAskAgain(spinsError, loadSpins);
  return (
    <WheelCard innerStyle={styles.panel} testID="wheel-results">
      {spins.length > 0 ? (
        <ScrollView contentContainerStyle={styles.rows}>
          {spins.map((spin) => (
            <SpinRow key={spin.id} spin={spin} />
          ))}
        </ScrollView>
      ) : (
        <NoRows isLoading={spinsLoading} hasFailed={spinsError} onRetry={loadSpins} />
      )}
    </WheelCard>
  );
}

type NoRowsProps = { isLoading: boolean; hasFailed: boolean; onRetry: () => void };

function NoRows({ isLoading, hasFailed, onRetry }: NoRowsProps) {
  const { t } = useTranslation('wheel');
  if (isLoading) return <ActivityIndicator color={WHEEL_COLORS.brand} style={styles.empty} />;
  return (
    <View style={styles.empty}>
      <WheelText style={styles.emptyText} testID="wheel-results-empty">
        {t(hasFailed ? 'resultsError' : 'resultsEmpty')}
      </WheelText>
      {hasFailed && <Button title={t('retry')} onPress={onRetry} testID="wheel-results-retry" />}
    </View>
  );
}

/** With its accents, which may be separate characters. */
const firstCharacter = (text: string) => /^.\p{M}*/su.exec(text)?.[0] ?? '';

function SpinRow({ spin }: { spin: WheelSpinItem }) {
  const { createdAt, wheelName, sectorLabel, sectorType, sectorColor } = spin;
  const isWin = sectorType !== NO_PRIZE_SECTOR_TYPE;
  return (
    <View style={styles.row} testID="wheel-results-row">
      <View style={[styles.avatar, sectorColor ? { backgroundColor: sectorColor } : undefined]}>
        <WheelText style={styles.letter}>{firstCharacter(wheelName ?? '').toUpperCase()}</WheelText>
      </View>
      <WheelText style={[styles.cell, styles.date]}>{formatSpinDate(createdAt, deviceLanguage)}</WheelText>
      <WheelText numberOfLines={1} style={[styles.cell, styles.name]}>
        {wheelName}
      </WheelText>
      <WheelText style={[styles.cell, styles.prize, !isWin && styles.noPrize]}>{sectorLabel}</WheelText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 8 },
  rows: { gap: 4 },
  empty: { gap: 16, marginVertical: 24, marginHorizontal: 16 },
  emptyText: {
    fontFamily: WHEEL_FONT.regular,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: COLORS.Text.Info,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: WHEEL_COLORS.elevated,
  },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLORS.Divider.Standard,
    backgroundColor: WHEEL_COLORS.border,
  },
  letter: { fontFamily: WHEEL_FONT.regular, fontSize: 14, lineHeight: 16, color: COLORS.Text.Primary },
  cell: { fontFamily: WHEEL_FONT.regular, fontSize: 12, lineHeight: 18, color: COLORS.Text.Primary },
  date: { width: 57 },
  // A long name gives way to the prize, which is never cut.
  name: { maxWidth: '35%' },
  prize: { flex: 1, textAlign: 'right', color: COLORS.Text.Brand },
  noPrize: { color: COLORS.Text.Error },
});
