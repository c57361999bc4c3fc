import './fontFaces';

export { COLORS } from './colors';
export { Typography } from './typography';
export { useRowWrap } from './useRowWrap';
