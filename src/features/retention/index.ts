export { RetentionType, useRetentionModal } from './useRetentionModal';
