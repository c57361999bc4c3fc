import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { COLORS } from '@/shared/ui';
import { useOtaUpdate } from './useOtaUpdate';

type Props = {
  /** In percent; without it, that of the script update. */
  progress?: number;
  trackStyle?: StyleProp<ViewStyle>;
};

export function UpdateProgressBar({ progress, trackStyle }: Props) {
  const updateProgress = useOtaUpdate((state) => state.updateProgress);
  const percent = progress ?? updateProgress;
  const width = useSharedValue(percent);
  useEffect(() => width.set(withTiming(percent, { duration: 300 })), [percent, width]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <View
      role="progressbar"
      aria-valuenow={Math.round(percent)}
      style={[styles.track, trackStyle]}
      testID="update.progress"
    >
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.Divider.Standard,
  },
  fill: { height: '100%', borderRadius: 4, backgroundColor: COLORS.Divider.Brand },
});
