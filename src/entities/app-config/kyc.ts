type ValueOf<T> = T[keyof T];

/** State of a player's identity verification. */
export const KycUserStatus = {
  CONFIRMED: 'CONFIRMED',
  NOT_CONFIRMED: 'NOT_CONFIRMED',
  PROCESSING: 'PROCESSING',
  REJECTED: 'REJECTED',
  EXPIRED: 'EXPIRED',
  DENIED: 'DENIED',
} as const;
export type KycUserStatus = ValueOf<typeof KycUserStatus>;

/** Before which payment the market demands a verified player. */
export const KycConfiguration = {
  NONE: 'none',
  BEFORE_DEPOSIT: 'beforeDeposit',
  BEFORE_WITHDRAWAL: 'beforeWithdrawal',
} as const;
export type KycConfiguration = ValueOf<typeof KycConfiguration>;

/** Reasons for a rejected verification that the application handles in a special way. */
export const KYC_REJECT_REASON = { DUPLICATE: 'DUPLICATE' } as const;

export const DOCUMENT_REJECT_REASON_CODE = {
  BAD_QUALITY: 'BAD_QUALITY',
  FAKE_DOCUMENT: 'FAKE_DOCUMENT',
  WRONG_DOCUMENT: 'WRONG_DOCUMENT',
  DOCUMENT_INCOMPLETE: 'DOCUMENT_INCOMPLETE',
  OTHER: 'OTHER',
} as const;

/** @public */
export const BANK_ACCOUNT_REJECT_REASON_CODE = {
  IBAN_ALREADY_USED_BY_VERIFIED_PLAYER: 'IBAN_ALREADY_USED_BY_VERIFIED_PLAYER',
  ...DOCUMENT_REJECT_REASON_CODE,
} as const;

/** @public */
export const BANK_CARD_REJECT_REASON_CODE = {
  CARD_MISMATCH: 'CARD_MISMATCH',
  ...DOCUMENT_REJECT_REASON_CODE,
} as const;

/** @public */
export const BANK_ACCOUNT_STATUS = {
  NOT_VERIFIED: 'NOT_VERIFIED',
  REVIEW: 'REVIEW',
  VERIFIED: 'VERIFIED',
  REJECTED: 'REJECTED',
  RECALLED: 'RECALLED',
} as const;

type Maybe<T> = T | null | undefined;

export const isKycConfirmed = (status: Maybe<string>): boolean => status === KycUserStatus.CONFIRMED;

export const isKycRequiredBeforeDeposit = (configuration: Maybe<string>): boolean =>
  configuration === KycConfiguration.BEFORE_DEPOSIT;

/**
 * `playerFlag`: the server demands it of this player. Verification before deposits covers withdrawals too. @public
 */
export const isKycRequiredBeforeWithdrawal = (
  configuration: Maybe<string>,
  playerFlag: Maybe<boolean>,
): boolean =>
  playerFlag === true ||
  configuration === KycConfiguration.BEFORE_WITHDRAWAL ||
  configuration === KycConfiguration.BEFORE_DEPOSIT;

export const isDepositBlockedByKyc = (configuration: Maybe<string>, status: Maybe<string>): boolean =>
  isKycRequiredBeforeDeposit(configuration) && !isKycConfirmed(status);

/** @public */
export const parseKycConfiguration = (value: Maybe<string>): KycConfiguration | null =>
  Object.values(KycConfiguration).find((known) => known === value) ?? null;
