/**
 * What a contact field makes of a text: the value that the form holds, and what it shows for that value.
 * A phone is held as the dial code and the national digits (+919876543210) and shown in the country's mask;
 * anything else is shown as it is held. What the player sees as a phone is always what is sent.
 */
import { type ContactFieldMode, getNationalDigits } from '@/shared/lib/contact';
import {
  countMaskSlots,
  digitsOf,
  formatPhoneDisplay,
  getExpectedPhoneDigitsCount,
  isUserDigitsPrefixAllowed,
  readNationalDigits,
} from '@/shared/lib/phoneMask';
import type { PhoneMaskConfig } from '@/shared/lib/phoneMaskConfig';
import { withoutBlanks } from '@/shared/lib/typedText';

const hasLetter = (text: string): boolean => /[A-Za-z@\u00a1-\uffff]/.test(withoutBlanks(text));
const hasEmailCharacter = (value: string): boolean => /[^0-9+]/.test(value);

/** The length of a complete national number that begins with these digits. */
const expectedCount = (digits: string, phone: PhoneMaskConfig): number =>
  getExpectedPhoneDigitsCount(digits, phone.maskUserDigitsLength, phone.code);

/** Another country's dial code stands before the number: this market takes none of its numbers. */
const isForeign = (value: string, phone: PhoneMaskConfig): boolean =>
  value.startsWith('+') && !value.startsWith(phone.code);

/** A phone as the form holds it. What is put behind the dial code that the field shows may bring its own. */
function readPhone(text: string, phone: PhoneMaskConfig): string {
  const number = text.slice(Math.max(text.lastIndexOf('+'), 0));
  const digits = digitsOf(number);
  if (!digits || digits === digitsOf(phone.code)) return '';
  if (isForeign(number.replace(/[^0-9+]/g, ''), phone)) return `+${digits}`;
  const national = getNationalDigits(number, phone.code);
  return phone.code + readNationalDigits(national, phone.maskUserDigitsLength, phone.code);
}

export function isPhoneComplete(value: string, phone: PhoneMaskConfig): boolean {
  const digits = getNationalDigits(value, phone.code);
  return (
    !isForeign(value, phone) &&
    digits.length === expectedCount(digits, phone) &&
    isUserDigitsPrefixAllowed(phone.code, digits)
  );
}

/** Whether a value is shown in the phone mask, beside the country's flag. */
export function isShownAsPhone(value: string, mode: ContactFieldMode, phone: PhoneMaskConfig): boolean {
  if (mode !== 'auto') return mode === 'phone';
  if (!value || hasEmailCharacter(value)) return false;
  const digits = getNationalDigits(value, phone.code);
  return !isForeign(value, phone) && digits.length <= expectedCount(digits, phone);
}

/** The form's value for what is shown: digits without a dial code get the one that stands before them on screen. */
export function toFormValue(value: string, mode: ContactFieldMode, phone: PhoneMaskConfig): string {
  // Until the market's mask arrives nothing is known about its numbers.
  const isMaskKnown = phone.maskUserDigitsLength > 0;
  if (!isMaskKnown || mode === 'email' || !/^[0-9]+$/.test(value)) return value;
  const held = readPhone(value, phone);
  return isShownAsPhone(held, mode, phone) ? held : value;
}

/** A phone in the market's mask, whole: digits for which the mask has no place show that something is wrong. */
export function formatPhone(value: string, phone: PhoneMaskConfig): string {
  if (isForeign(value, phone)) return value;
  const digits = getNationalDigits(value, phone.code);
  const mask = phone.getMaskForDigits(digits);
  return digits.length <= countMaskSlots(mask) ? formatPhoneDisplay(digits, mask) : `${phone.code} ${digits}`;
}

/** `isDialCodeOpen`: the player began with a lone "+". */
export function shownText(
  value: string,
  mode: ContactFieldMode,
  phone: PhoneMaskConfig,
  isDialCodeOpen: boolean,
): string {
  if (!value) return mode === 'phone' || isDialCodeOpen ? `${phone.code} ` : '';
  return isShownAsPhone(value, mode, phone) ? formatPhone(value, phone) : value;
}

type ContactEdit = { readonly value: string; readonly isDialCodeOpen: boolean };

/** The player changed the shown text of a field that holds `value`. */
export function editContact(
  text: string,
  value: string,
  mode: ContactFieldMode,
  phone: PhoneMaskConfig,
): ContactEdit {
  const as = (next: string): ContactEdit => ({
    value: toFormValue(next, mode, phone),
    isDialCodeOpen: false,
  });
  // Any other character stays, for the rules to refuse: without its "é" an address would be somebody else's.
  if (mode === 'email') return as(withoutBlanks(text));
  // Nothing is known yet of the market's numbers.
  if (mode === 'phone' && phone.maskUserDigitsLength === 0) return as('');

  if (mode === 'phone') {
    // The player deleted the "+": all that is left counts as typed.
    const isPlusDeleted = text === shownText(value, mode, phone, false).slice(1);
    return as(isPlusDeleted && digitsOf(text) ? phone.code + digitsOf(text) : readPhone(text, phone));
  }

  if (text === '+' && !value) return { value: '', isDialCodeOpen: true };
  const wasText = hasEmailCharacter(value) || value.lastIndexOf('+') > 0;
  if (wasText || (hasLetter(text) && !text.startsWith(phone.code))) return as(withoutBlanks(text));
  if (hasLetter(text) || /[._-]$/.test(text)) {
    // An e-mail character behind a phone: the number stays as typed, without dial code and mask.
    const rest = text.slice(text.startsWith(phone.code) ? phone.code.length : 0).replace(/[0-9\s()]/g, '');
    return as(withoutBlanks(getNationalDigits(text, phone.code) + rest));
  }
  const held = readPhone(text, phone);
  return as(!held || isShownAsPhone(held, mode, phone) ? held : held.replace(phone.code, ''));
}
