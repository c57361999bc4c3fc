export { RefreshControl } from './RefreshControl';
export { snapping } from './snapping';
export { TextWidth } from './TextWidth';
