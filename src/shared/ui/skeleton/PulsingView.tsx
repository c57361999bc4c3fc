import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSkeletonAnimation } from './SkeletonProvider';
import type { PulsingViewProps } from './types';

export function PulsingView({ shape, style, children }: PulsingViewProps) {
  const pulse = useSkeletonAnimation();
  const look = useAnimatedStyle(() => ({ opacity: 0.4 + 0.3 * pulse.get() }));
  return <Animated.View style={[shape, look, style]}>{children}</Animated.View>;
}
