export { useAspectRatio } from './useAspectRatio';
