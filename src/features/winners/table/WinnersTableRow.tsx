import { StyleSheet, Text, View } from 'react-native';
import { COLORS, PressableOpacity, Skeleton, Typography } from '@/shared/ui';
import type { WinnersRow, WinnersTableMode } from '../useWinnersTable';
import { WinPicture } from '../WinPicture';
import { formatCoefficient, formatWinnerAmount } from '../winText';

type Props = {
  row: WinnersRow;
  mode: WinnersTableMode;
  currency: string;
  isOpening: boolean;
  onPress: (row: WinnersRow) => void;
};

/** Game and stake on the left; multiplier and win on the right. */
export const WinnersTableRow = ({ row, mode, currency, isOpening, onPress }: Props) => (
  <PressableOpacity onPress={() => onPress(row)} style={styles.row} testID="winners.table.row">
    <WinPicture win={row} width={PICTURE} isOpening={isOpening} />
    <View style={styles.game}>
      <Text numberOfLines={1} style={styles.name}>
        {row.name}
      </Text>
      <Text style={styles.bet}>{formatWinnerAmount(row.bet, currency)}</Text>
    </View>
    <View style={styles.win}>
      <View style={styles.pill}>
        <Text style={[styles.coefficient, mode !== 'NOW_WIN' && styles.high]}>
          {formatCoefficient(row.coefficient)}
        </Text>
      </View>
      <Text style={styles.winnings}>{formatWinnerAmount(row.winnings, currency)}</Text>
    </View>
  </PressableOpacity>
);

export const WinnersTableRowSkeleton = () => (
  <View style={styles.row}>
    <Skeleton width={PICTURE} height={PICTURE} borderRadius={8} />
    <View style={styles.game}>
      <Skeleton width={120} height={14} />
      <Skeleton width={64} height={12} />
    </View>
    <View style={styles.win}>
      <Skeleton width={48} height={20} borderRadius={10} />
      <Skeleton width={72} height={16} />
    </View>
  </View>
);

const PICTURE = 40;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: COLORS.Background.Body,
    borderBottomWidth: 1,
    borderColor: COLORS.Divider.Standard,
  },
  game: { flex: 1, gap: 4 },
  name: { ...Typography.Info, color: COLORS.Text.Primary },
  bet: { ...Typography.BodyRegular, color: COLORS.Text.Info },
  win: { alignItems: 'flex-end', gap: 4 },
  pill: {
    justifyContent: 'center',
    minHeight: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: COLORS.Background.Card,
  },
  coefficient: { ...Typography.Info, color: COLORS.Text.Primary },
  high: { color: COLORS.Text.Success },
  winnings: { ...Typography.TitleBold, color: COLORS.Text.Primary },
});
