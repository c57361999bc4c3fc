export { useMethodChoice as useDefaultDepositMethod } from '../useMethodChoice';
export { guardFirstManualDepositStep } from './activeManualDeposit';
export { DepositBonusChoice, getDepositBonusChoice } from './depositBonus';
export {
  getClaimedKey,
  getKeptPage,
  getNewAddress,
  getNews,
  getPresentKey,
  getResult,
  isHeld,
  isPageMissing,
  isPending,
} from './depositViews';
export { ManualPaymentStep, useManualDepositStepper } from './manualSteps';
export { useDepositBonusSelection } from './useDepositBonusSelection';
export { useDepositLoading } from './useDepositLoading';
export { useDepositPaymentMethods } from './useDepositPaymentMethods';
export { useDepositRedirectPolling } from './useDepositRedirectPolling';
export {
  beginTransfer,
  dispatchDeposit,
  followKeptDeposits,
  pressDeposit,
  useDeposits,
} from './useDeposits';
export { REFERENCE_NUMBER_REGEX, TRANSFER_LOCK, useManualDepositSubmit } from './useManualDepositSubmit';
export { DEFAULT_CONFIG, usePaymentFormConfig } from './usePaymentFormConfig';
