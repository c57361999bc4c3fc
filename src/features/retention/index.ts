import { followSession } from '@/shared/session';
import { useRetentionModal } from './useRetentionModal';

// It invites the player who has gone back to his own deposit.
followSession({
  onEnded() {
    const { hide, clearScheduled } = useRetentionModal.getState();
    hide();
    clearScheduled();
  },
});

export { RetentionType } from './presets';
export { RetentionModal } from './RetentionModal';
export { RetentionModalContainer } from './RetentionModalContainer';
export { useRetentionModal } from './useRetentionModal';
