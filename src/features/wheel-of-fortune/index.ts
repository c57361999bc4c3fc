import { followSession } from '@/shared/session';
import { useWheel } from './useWheel';
import { useWheelModal } from './useWheelModal';
import { useWheelOpenRequest } from './useWheelOpenRequest';

// Another player has another wheel.
followSession({
  onEnded() {
    useWheelModal.getState().close();
    useWheelOpenRequest.getState().consume();
    useWheel.getState().reset();
  },
});

export { useWheel } from './useWheel';
export { useWheelAvailability } from './useWheelAvailability';
export { useWheelModal } from './useWheelModal';
export { useWheelOpenRequest } from './useWheelOpenRequest';
export { WheelModal } from './WheelModal';
