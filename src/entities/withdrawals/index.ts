export { cancelWithdrawal, createWithdrawal } from './changeWithdrawals';
export { NoDepositsWithdrawalModal } from './NoDepositsWithdrawalModal';
export { useCancellableWithdrawals } from './useCancellableWithdrawals';
export { WithdrawalCard } from './WithdrawalCard';
