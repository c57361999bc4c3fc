import type { ReactNode } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { COLORS } from '../theme';
import { useSkeletonAnimation } from './SkeletonProvider';

export enum SkeletonShape {
  RECTANGLE = 'rectangle',
  CIRClE = 'circle',
  ROUNDED = 'rounded',
}

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  shape?: SkeletonShape;
  borderRadius?: number;
  backgroundColor?: string;
  /** Applied last, also over the pulse. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A block in the shape of content that is still loading; all blocks pulse in step. */
export function Skeleton({
  width = '100%',
  height,
  shape = SkeletonShape.ROUNDED,
  borderRadius = 4,
  backgroundColor = COLORS.Background.BG_light,
  style,
  children,
}: Props) {
  const pulse = useSkeletonAnimation();
  const opacity = useAnimatedStyle(() => ({ opacity: 0.4 + 0.3 * pulse.get() }));
  const corners = {
    [SkeletonShape.RECTANGLE]: 0,
    [SkeletonShape.CIRClE]: typeof height === 'number' ? height / 2 : 0,
    [SkeletonShape.ROUNDED]: borderRadius,
  };
  return (
    <Animated.View style={[{ width, height, borderRadius: corners[shape], backgroundColor }, opacity, style]}>
      {children}
    </Animated.View>
  );
}
