export { Gradient } from './Gradient';
export { GradientBorder } from './GradientBorder';
export { gradientStyle } from './gradientStyle';
export type { GradientColors } from './linearGradient';
