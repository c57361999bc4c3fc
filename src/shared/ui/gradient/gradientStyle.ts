import type { ViewStyle } from 'react-native';
import { type GradientDescription, linearGradient } from './linearGradient';

/** A gradient as the background of a view, clipped by the view's own corners. */
export const gradientStyle = (gradient: GradientDescription): ViewStyle => ({
  experimental_backgroundImage: linearGradient(gradient),
});
