import { followSession } from '@/shared/session';
import { useWheel } from './useWheel';

// Another player has another wheel.
followSession({ onEnded: () => useWheel.getState().reset() });

export { useWheel } from './useWheel';
export { useWheelAvailability } from './useWheelAvailability';
export { useWheelModal } from './useWheelModal';
export { useWheelOpenRequest } from './useWheelOpenRequest';
export { WheelModal } from './WheelModal';
