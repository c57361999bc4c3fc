export { BonusSelectionScreen } from './deposit/BonusSelectionScreen';
export { DepositGateScreen } from './deposit/DepositGateScreen';
export { DepositResponseScreen } from './deposit/DepositResponseScreen';
export { DepositScreen } from './deposit/DepositScreen';
export { followKeptDeposits, useDepositRedirectPolling } from './deposits';
export { WithdrawalCancelScreen } from './withdrawals/cancel/WithdrawalCancelScreen';
export { WithdrawalGateScreen } from './withdrawals/gate/WithdrawalGateScreen';
export { WithdrawalsScreen } from './withdrawals/list/WithdrawalsScreen';
export { WithdrawalRequestScreen } from './withdrawals/request/WithdrawalRequestScreen';
