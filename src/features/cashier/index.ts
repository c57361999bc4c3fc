export { BonusSelectionScreen } from './deposit/BonusSelectionScreen';
export { DepositGateScreen } from './deposit/DepositGateScreen';
export { DepositResponseScreen } from './deposit/DepositResponseScreen';
export { DepositScreen } from './deposit/DepositScreen';
export { useDepositRedirectPolling } from './deposits';
export { WithdrawalCancelScreen } from './withdrawals/cancel/WithdrawalCancelScreen';
export { WithdrawalsScreen } from './withdrawals/list/WithdrawalsScreen';
