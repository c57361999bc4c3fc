export { useMethodChoice as useDefaultDepositMethod } from '../useMethodChoice';
export { DepositBonusChoice, getDepositBonusChoice } from './depositBonus';
export {
  getBegunTransfer,
  getClaimedKey,
  getKeptPage,
  getNewAddress,
  getNews,
  getPresentKey,
  getResult,
  isHeld,
  isPending,
  isReferenceSent,
  isUnsure,
} from './depositViews';
export { ManualPaymentStep, useManualDepositStepper } from './manualSteps';
export { useBonusEnds } from './useBonusEnds';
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
export { REFERENCE_NUMBER_REGEX, useManualDepositSubmit } from './useManualDepositSubmit';
export { DEFAULT_CONFIG, usePaymentFormConfig } from './usePaymentFormConfig';
