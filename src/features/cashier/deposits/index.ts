export { useMethodChoice as useDefaultDepositMethod } from '../useMethodChoice';
export { guardFirstManualDepositStep } from './activeManualDeposit';
export { createPageDeposit, createPhoneDeposit, toMinorUnits } from './createDeposit';
export { DepositBonusChoice, getDepositBonusChoice } from './depositBonus';
export { ManualPaymentStep, useManualDepositStepper } from './manualSteps';
export { forgetTransfer, keepTransfer, readTransfer } from './manualTransfer';
export {
  continueOutside,
  enterPaymentPage,
  forgetDeposit,
  isAwaitingPage,
  leavePaymentPage,
  useRunningDeposit,
} from './runningDeposit';
export { useDepositBonusSelection } from './useDepositBonusSelection';
export { useDepositLoading } from './useDepositLoading';
export { useDepositPaymentMethods } from './useDepositPaymentMethods';
export { askTransaction, useDepositRedirectPolling } from './useDepositRedirectPolling';
export { REFERENCE_NUMBER_REGEX, useManualDepositSubmit } from './useManualDepositSubmit';
export { DEFAULT_CONFIG, usePaymentFormConfig } from './usePaymentFormConfig';
