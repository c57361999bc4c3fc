import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { COLORS, ProgressBar, Typography } from '@/shared/ui';
import { computeWagerPercentage, formatWagerAmount } from '../wagering';

type Props = {
  /** The bonus is being wagered. Others leave the place empty, so that all cards are equally tall. */
  isActive: boolean;
  /** Minor units. */
  wageredAmount?: number;
  /** Minor units. */
  totalRequired?: number;
  currency: string;
  /** The server's own percentage; it fills the bar. */
  progress: number | null | undefined;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How much of a bonus the player has wagered, of how much. */
export function WagerProgressSection(props: Props) {
  const { isActive, wageredAmount, totalRequired, currency, progress, containerStyle } = props;
  const isKnown = isActive && wageredAmount !== undefined && totalRequired !== undefined;
  return (
    <View style={[styles.section, containerStyle]}>
      <View style={styles.row}>
        {isKnown && (
          <>
            <Text style={styles.amounts}>
              {`${formatWagerAmount(wageredAmount, true, currency)} `}
              <Text style={styles.required}>{`/ ${formatWagerAmount(totalRequired, true, currency)}`}</Text>
            </Text>
            <Text
              style={styles.percentage}
            >{`${computeWagerPercentage(wageredAmount, totalRequired)}%`}</Text>
          </>
        )}
      </View>
      {isActive ? (
        <ProgressBar percents={Math.min(100, Math.max(0, progress ?? 0))} />
      ) : (
        <View style={styles.noBar} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, minHeight: 16 },
  amounts: { ...Typography.Info, flexShrink: 1, color: COLORS.Text.Primary },
  required: { color: COLORS.Text.Info },
  percentage: { ...Typography.Info, color: COLORS.Text.Brand },
  noBar: { height: 4 },
});
