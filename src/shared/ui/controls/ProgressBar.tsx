import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../theme';

type ProgressBarProps = { percents?: number; containerStyle?: StyleProp<ViewStyle> };

export const ProgressBar = ({ percents = 0, containerStyle }: ProgressBarProps) => (
  <View
    role="progressbar"
    aria-label={`${Math.round(percents)}%`}
    aria-valuenow={percents}
    style={[styles.track, containerStyle]}
  >
    <View style={[styles.fill, { width: `${percents}%` }]} />
  </View>
);

type StepProgressProps = {
  total: number;
  /** How many segments are lit, from the left. */
  current: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export const StepProgress = ({ total, current, containerStyle, testID }: StepProgressProps) => (
  <View
    role="progressbar"
    aria-label={`${current} / ${total}`}
    aria-valuemax={total}
    aria-valuenow={current}
    style={[styles.steps, containerStyle]}
    testID={testID}
  >
    {Array.from({ length: total }, (_, step) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is its position
      <View key={step} style={[styles.step, step < current && styles.lit]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 2, backgroundColor: COLORS.Divider.Standard },
  fill: { height: 4, borderRadius: 2, backgroundColor: COLORS.Divider.Brand },
  steps: { width: '100%', flexDirection: 'row', gap: 8 },
  step: { flex: 1, height: 4, borderRadius: 2, backgroundColor: COLORS.Divider.Standard },
  lit: { backgroundColor: COLORS.Divider.Brand },
});
