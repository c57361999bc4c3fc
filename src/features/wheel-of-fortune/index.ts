export { useWheelOpenRequest } from './useWheelOpenRequest';
