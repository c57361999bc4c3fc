export { RefreshControl, type RefreshControlProps } from './RefreshControl';
export { snapping } from './snapping';
export { TextWidth } from './TextWidth';
