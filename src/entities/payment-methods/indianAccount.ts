/**
 * The three details of an Indian bank account. The formatters never shorten a text, and their inputs have no
 * `maxLength`: a pasted number that is too long would be cut to a valid one.
 */
import { cleanWords, withoutSeparators } from '@/shared/lib/typedText';
import type { FieldRules } from './model';

export const IFCS_REGEX = /^[A-Z]{4}0[A-Z0-9]{6}$/;
export const IFCS_ACCOUNT_NUMBER_REGEX = /^[0-9]{9,18}$/;
/** Two or more words of 5 to 100 characters in all; an apostrophe or hyphen may join the letters of a word. */
export const HOLDER_NAME_REGEX =
  /^(?=.{5,100}$)[A-Za-z]+(?:['-][A-Za-z]+)*(?: [A-Za-z]+(?:['-][A-Za-z]+)*)+$/;

export const formatIndiaAccountNumberInput = withoutSeparators;

export const formatIndiaIfscCodeInput = (text: string): string => withoutSeparators(text).toUpperCase();

export const formatIndiaHolderNameInput = (text: string): string => text.toUpperCase();

const rulesOf =
  (pattern: RegExp, clean: (text: string) => string) =>
  (message: string): FieldRules => ({
    validate: (value = '') => pattern.test(clean(value)) || message,
  });

export const getIndiaAccountNumberFieldRules = rulesOf(IFCS_ACCOUNT_NUMBER_REGEX, withoutSeparators);
export const getIndiaIfscCodeFieldRules = rulesOf(IFCS_REGEX, formatIndiaIfscCodeInput);
export const getIndiaHolderNameFieldRules = rulesOf(HOLDER_NAME_REGEX, cleanWords);
