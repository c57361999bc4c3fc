export {
  BANK_CARD_NEW_CARD,
  type BankCardOption,
  buildBankCardOptions,
  formatMaskedCard,
  isBankCardNewCardValue,
  resolveBankCardDefault,
} from './bankCards';
export {
  formatIndiaAccountNumberInput,
  formatIndiaHolderNameInput,
  formatIndiaIfscCodeInput,
  getIndiaAccountNumberFieldRules,
  getIndiaHolderNameFieldRules,
  getIndiaIfscCodeFieldRules,
  HOLDER_NAME_REGEX,
  IFCS_ACCOUNT_NUMBER_REGEX,
  IFCS_REGEX,
} from './indianAccount';
export type { Account, BankOption, FieldRules, PaymentConfig } from './model';
export { resolveKycAddress } from './resolveKycAddress';
export {
  formatSerbianAccountNumberForDisplay,
  formatSerbianAccountNumberInput,
  getSerbianAccountNumberFieldRules,
  normalizeSerbianAccountNumber,
  SERBIAN_ACCOUNT_NUMBER_MAX_LENGTH,
  validateSerbianAccountNumber,
} from './serbianAccountNumber';
export { VerificationRequiredModal } from './VerificationRequiredModal';
