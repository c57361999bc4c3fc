/** Stands in for react-native-svg here (tsconfig.json beside it), so that logos turn into SVG text. */
export default 'svg';
export const Circle = 'circle';
export const Defs = 'defs';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Stop = 'stop';
