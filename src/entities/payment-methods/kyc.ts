import { KycUserStatus } from '@/entities/app-config';

/** Why the server's identity service refuses. */
export enum KycGraphQLErrorKey {
  KYC_RETRY_FORBIDDEN = 'kyc.errors.kyc_retry_forbidden',
  USER_BANK_ACCOUNT_EXISTS = 'kyc.errors.user_bank_account_exists',
  IBAN_ALREADY_USED_BY_VERIFIED_PLAYER = 'kyc.errors.iban_already_used_by_verified_player',
  INVALID_ACCOUNT_NUMBER = 'kyc.errors.invalid_account_number',
  INVALID_IFSC_CODE = 'kyc.errors.bank_account_invalid_ifsc_code',
  INVALID_HOLDER_NAME = 'kyc.errors.bank_account_invalid_holder_name',
  BANK_ACCOUNT_ALREADY_USED_BY_PLAYER = 'kyc.errors.bank_account_already_used_by_player',
  BANK_ACCOUNT_MAX_NUMBER = 'kyc.errors.bank_account_max_number',
}

const CLOSED: readonly string[] = [KycUserStatus.CONFIRMED, KycUserStatus.PROCESSING, KycUserStatus.DENIED];

/** Whether a player with this status can be offered to verify his identity. */
export const isVerificationPossible = (kycStatus: string | null | undefined): boolean =>
  !!kycStatus && !CLOSED.includes(kycStatus);
