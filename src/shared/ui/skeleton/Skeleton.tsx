import { createContext, type ReactNode, useContext } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { COLORS } from '../theme';
import { useSkeletonAnimation } from './SkeletonProvider';

export enum SkeletonShape {
  RECTANGLE = 'rectangle',
  CIRClE = 'circle',
  ROUNDED = 'rounded',
}

/** Colour of the blocks that name none. A card gives them another: on its ground this one cannot be seen. */
export const SkeletonColor = createContext<string>(COLORS.Background.BG_light);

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
  backgroundColor,
  style,
  children,
}: Props) {
  const pulse = useSkeletonAnimation();
  const usualColor = useContext(SkeletonColor);
  const opacity = useAnimatedStyle(() => ({ opacity: 0.4 + 0.3 * pulse.get() }));
  const corners = {
    [SkeletonShape.RECTANGLE]: 0,
    [SkeletonShape.CIRClE]: typeof height === 'number' ? height / 2 : 0,
    [SkeletonShape.ROUNDED]: borderRadius,
  };
  return (
    <Animated.View
      style={[
        { width, height, borderRadius: corners[shape], backgroundColor: backgroundColor ?? usualColor },
        opacity,
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}
