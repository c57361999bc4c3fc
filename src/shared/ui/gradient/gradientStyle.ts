import type { ViewStyle } from 'react-native';
import { type GradientDescription, linearGradient } from './linearGradient';

/** A view's background as a gradient: no further view is needed, and the view's own corners clip it. */
export const gradientStyle = (gradient: GradientDescription): ViewStyle => ({
  experimental_backgroundImage: linearGradient(gradient),
});
