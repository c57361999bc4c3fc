export { useCancellableWithdrawals } from './useCancellableWithdrawals';
