export { CodeEntryCard } from './CodeEntryCard';
export { isExpiredCode } from './isExpiredCode';
export { RequiredConfirmationCard } from './RequiredConfirmationCard';
export { Timer } from './Timer';
export { useDestination } from './useDestination';
