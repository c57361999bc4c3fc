import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '../theme';

type Props = {
  value: boolean;
  /** Called with the opposite of `value`; the switch moves when the parent passes the new value. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

/** How far the thumb travels: the track's inner width less its own. */
const TRAVEL = 18;

export function ToggleSwitch({ value, onValueChange, disabled = false, accessibilityLabel, testID }: Props) {
  const progress = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(value ? 1 : 0, { duration: 200 }));
  }, [value, progress]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [COLORS.Divider.Light, COLORS.Buttons.Brand]),
  }));
  const thumb = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [COLORS.Icons.Primary, COLORS.Background.Body]),
    transform: [{ translateX: TRAVEL * progress.get() }],
  }));

  return (
    <Pressable
      role="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={12}
      onPress={() => onValueChange?.(!value)}
      style={disabled && styles.disabled}
      testID={testID}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.thumb, thumb]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  track: { width: 38, height: 20, borderRadius: 10, padding: 2 },
  thumb: { width: 16, height: 16, borderRadius: 8 },
});
