export { NoDepositsWithdrawalModal } from './NoDepositsWithdrawalModal';
export { useCancellableWithdrawals } from './useCancellableWithdrawals';
