export { CodeEntryCard } from './CodeEntryCard';
export { RequiredConfirmationCard } from './RequiredConfirmationCard';
export { Timer } from './Timer';
export { useDestination } from './useDestination';
