export { CodeEntryCard, type CodeEntryCardProps } from './CodeEntryCard';
export { RequiredConfirmationCard, type RequiredConfirmationCardProps } from './RequiredConfirmationCard';
export { type OtpDelivery, Timer, type TimerProps } from './Timer';
