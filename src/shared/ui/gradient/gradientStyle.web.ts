import type { ViewStyle } from 'react-native';
import { type GradientDescription, linearGradient } from './linearGradient';

/** The browser calls the same property by its CSS name. */
export const gradientStyle = (gradient: GradientDescription): ViewStyle =>
  ({ backgroundImage: linearGradient(gradient) }) as ViewStyle;
