import { View, type ViewProps } from 'react-native';
import { gradientStyle } from './gradientStyle';
import type { GradientDescription } from './linearGradient';

export type GradientProps = ViewProps & GradientDescription;

/** A box filled with a linear gradient; everything else is a plain view. */
export function Gradient({ colors, locations, angle, style, ...view }: GradientProps) {
  return <View {...view} style={[style, gradientStyle({ colors, locations, angle })]} />;
}
