export { RetentionType } from './presets';
export { RetentionModal } from './RetentionModal';
export { RetentionModalContainer } from './RetentionModalContainer';
export { useRetentionModal } from './useRetentionModal';
