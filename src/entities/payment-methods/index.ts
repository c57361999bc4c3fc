export { AccountNumberField } from './AccountNumberField';
export {
  CreateBankAccountDocument,
  GetBankAccountsDocument,
  VerifyBankAccountDocument,
} from './api/bankAccounts.federated';
export { VerifyBankCardDocument } from './api/bankCards.federated';
export { CreateKycFormDocument } from './api/kyc.federated';
export { BankAccountCardIndia } from './BankAccountCardIndia';
export { findBankAccountById, resolveBankAccountDefault } from './bankAccountChoice';
export {
  type BankCardOption,
  buildBankCardOptions,
  isBankCardNewCardValue,
  resolveBankCardDefault,
} from './bankCards';
export {
  useCompleteBankAccountVerification,
  useCompleteBankCardVerification,
} from './completeVerification';
export { DinaCardVerificationModal } from './dina/DinaCardVerificationModal';
export { getDinaStatusProps } from './dina/getDinaStatusProps';
export { isDinaVerificationRequired, useDinaVerificationRequired } from './dina/useDinaVerificationRequired';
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
export { KycVerificationRequiredModal } from './KycVerificationRequiredModal';
export { isVerificationPossible, KycGraphQLErrorKey } from './kyc';
export type { Account, BankOption, FieldRules, PaymentConfig } from './model';
export { resolveKycAddress } from './resolveKycAddress';
export {
  formatSerbianAccountNumberForDisplay,
  formatSerbianAccountNumberInput,
  getSerbianAccountNumberFieldRules,
  normalizeSerbianAccountNumber,
  SERBIAN_ACCOUNT_NUMBER_MAX_LENGTH,
} from './serbianAccountNumber';
export { type BankAccount, sortBankAccountsByCreatedAtDesc, useBankAccounts } from './useBankAccounts';
export {
  type BankCard,
  canVerifyBankCard,
  formatBankCardMaskedPan,
  formatBankCardSystem,
  hasUnverifiedDinaCard,
  useBankCards,
} from './useBankCards';
export { VerificationRequiredModal } from './VerificationRequiredModal';
