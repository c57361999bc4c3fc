export type { Account, BankOption, FieldRules, PaymentConfig } from './model';
export { resolveKycAddress } from './resolveKycAddress';
export { VerificationRequiredModal } from './VerificationRequiredModal';
