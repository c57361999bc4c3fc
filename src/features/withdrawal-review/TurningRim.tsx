import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS, Gradient } from '@/shared/ui';

const { colors, locations } = COLORS.Gradient.WithdrawalButton;

/** A gradient larger than the button, so that it covers it at every angle. It stops on hidden screens. */
export function TurningRim() {
  const angle = useSharedValue(0);
  useFocusEffect(
    useCallback(() => {
      angle.set(0);
      angle.set(withRepeat(withTiming(360, { duration: 2_000, easing: Easing.linear }), -1));
      return () => cancelAnimation(angle);
    }, [angle]),
  );
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={[styles.rim, turned]} testID="header.withdrawalReview.animatedBorder">
      <Gradient colors={colors} locations={locations} angle={135} style={styles.fill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  rim: { position: 'absolute', top: -8, left: -8, width: 48, height: 48 },
  fill: { flex: 1 },
});
