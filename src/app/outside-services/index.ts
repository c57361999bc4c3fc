export { startOutsideServices } from './startOutsideServices';
