export { initFreshchat, startOutsideServices } from './startOutsideServices';
