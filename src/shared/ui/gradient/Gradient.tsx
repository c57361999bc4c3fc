import { View, type ViewProps } from 'react-native';
import { gradientStyle } from './gradientStyle';
import type { GradientDescription } from './linearGradient';

type Props = ViewProps & GradientDescription;

/** A box with a linear gradient; otherwise a plain view. */
export function Gradient({ colors, locations, angle, style, ...view }: Props) {
  return <View {...view} style={[style, gradientStyle({ colors, locations, angle })]} />;
}
