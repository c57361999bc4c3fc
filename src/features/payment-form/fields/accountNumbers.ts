import { withoutSeparators } from '@/shared/lib/typedText';

export const UPI_REGEX = /^[a-zA-Z0-9._-]+@[a-zA-Z]{2,}$/;
export const CO_ACCOUNT_NUMBER_REGEX = /^[0-9]{10,20}$/;
export const CBU_CVU_REGEX = /^[0-9]{22}$/;
export const CVU_REGEX = CBU_CVU_REGEX;
/** Polish accounts only. */
export const IBAN_REGEX = /^PL\d{2}(?:\s?\d{4}){6}$/;

/** @public */
export const CRYPTO_WALLET_ADDRESS_MAX_LENGTH = 255;
export const CRYPTO_WALLET_ADDRESS_REGEX = /^(?=.{25,255}$)[a-zA-Z0-9][a-zA-Z0-9.@-]*[a-zA-Z0-9]$/;

export const ACCOUNT_TYPE_OPTION_VALUES = ['SAVINGS', 'CHECKING'] as const;

/** Capitals in groups of four. A number that is too long is not cut: its rule refuses it. */
export const formatIbanInput = (text: string): string =>
  withoutSeparators(text)
    .toUpperCase()
    .replace(/.{4}(?=.)/g, '$& ');
