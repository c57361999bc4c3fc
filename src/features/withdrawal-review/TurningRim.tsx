import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useLaps } from '@/shared/lib/useLaps';
import { COLORS, Gradient } from '@/shared/ui';

const { colors, locations } = COLORS.Gradient.WithdrawalButton;

/** A gradient larger than the button, so that it covers it at every angle. */
export function TurningRim() {
  const turns = useLaps(2_000);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turns.get() * 360}deg` }] }));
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
