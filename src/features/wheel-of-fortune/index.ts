export { useWheel } from './useWheel';
export { useWheelAvailability } from './useWheelAvailability';
export { useWheelModal } from './useWheelModal';
export { useWheelOpenRequest } from './useWheelOpenRequest';
export { WheelModal } from './WheelModal';
