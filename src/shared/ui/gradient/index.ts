export { Gradient, type GradientProps } from './Gradient';
export { gradientStyle } from './gradientStyle';
export type { GradientColors, GradientDescription } from './linearGradient';
