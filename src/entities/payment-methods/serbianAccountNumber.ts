/**
 * Serbian bank account numbers: 18 digits, written in groups of 3, 13 and 2. No function here shortens a number: cut
 * to 18 digits, a wrong one could be another person's.
 */
import { withoutSeparators } from '@/shared/lib/typedText';
import type { FieldRules } from './model';

/** 18 digits and two hyphens. @public */
export const SERBIAN_ACCOUNT_NUMBER_MAX_LENGTH = 20;

/** The form in which the server takes a number. */
export const normalizeSerbianAccountNumber = withoutSeparators;

export const validateSerbianAccountNumber = (text: string): boolean =>
  /^\d{18}$/.test(normalizeSerbianAccountNumber(text));

/** Lays out a number while it is typed. */
export function formatSerbianAccountNumberInput(text: string): string {
  const digits = normalizeSerbianAccountNumber(text);
  return [digits.slice(0, 3), digits.slice(3, 16), digits.slice(16)].filter(Boolean).join('-');
}

/** A stored number as it is shown; what is no such number stays as it is. */
export const formatSerbianAccountNumberForDisplay = (accountNumber: string): string =>
  validateSerbianAccountNumber(accountNumber)
    ? formatSerbianAccountNumberInput(accountNumber)
    : accountNumber;

export const getSerbianAccountNumberFieldRules = (message: string): FieldRules => ({
  validate: (value = '') => validateSerbianAccountNumber(value) || message,
});
