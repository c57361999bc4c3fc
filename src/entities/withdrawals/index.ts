export { cancelWithdrawal, createWithdrawal } from './changeWithdrawals';
export { awaitWithdrawal, fetchWithdrawals } from './fetchWithdrawals';
export { NoDepositsWithdrawalModal } from './NoDepositsWithdrawalModal';
export { useCancellableWithdrawals } from './useCancellableWithdrawals';
export { WithdrawalCard } from './WithdrawalCard';
