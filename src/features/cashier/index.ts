export { WithdrawalCancelScreen } from './withdrawals/cancel/WithdrawalCancelScreen';
export { WithdrawalsScreen } from './withdrawals/list/WithdrawalsScreen';
