import type { ViewStyle } from 'react-native';
import { type GradientDescription, linearGradient } from './linearGradient';

/** The browser's CSS name for the same property. */
export const gradientStyle = (gradient: GradientDescription): ViewStyle =>
  ({ backgroundImage: linearGradient(gradient) }) as ViewStyle;
