export { snapping } from './snapping';
