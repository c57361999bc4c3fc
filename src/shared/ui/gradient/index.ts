export { Gradient, type GradientProps } from './Gradient';
export { GradientBorder } from './GradientBorder';
export { gradientStyle } from './gradientStyle';
export type { GradientColors, GradientDescription } from './linearGradient';
