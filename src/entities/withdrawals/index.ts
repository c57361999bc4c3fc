export { cancelWithdrawal, createWithdrawal, refreshSummary } from './changeWithdrawals';
export { fetchWithdrawals } from './fetchWithdrawals';
export { NoDepositsWithdrawalModal } from './NoDepositsWithdrawalModal';
export { useCancellableWithdrawals } from './useCancellableWithdrawals';
export { WithdrawalCard } from './WithdrawalCard';
