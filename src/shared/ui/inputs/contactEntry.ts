/**
 * What a contact field makes of a text: the value that the form holds, and what it shows for that value.
 * A phone is held as the dial code and the national digits (+919876543210) and shown in the country's mask;
 * anything else is shown as it is held. What the player sees as a phone is always what is sent.
 */
import { type ContactMode, getNationalDigits } from '@/shared/lib/contact';
import { digitsOf, formatPhoneDisplay, getExpectedPhoneDigitsCount } from '@/shared/lib/phoneMask';
import type { PhoneMaskConfig } from '@/shared/lib/phoneMaskConfig';

const onlyContactCharacters = (text: string): string => text.replace(/[^A-Za-z0-9_+@.-]/g, '');
const hasEmailCharacter = (text: string): boolean => /[A-Za-z@._-]/.test(text);

/** The length of a complete national number that begins with these digits. */
const expectedCount = (digits: string, phone: PhoneMaskConfig): number =>
  getExpectedPhoneDigitsCount(digits, phone.maskUserDigitsLength, phone.code);

/**
 * The national digits of a whole number that was put into a phone field. From another application it may
 * come with the digits of the dial code and without their "+".
 */
function readWholeNumber(text: string, phone: PhoneMaskConfig): string {
  const digits = getNationalDigits(text, phone.code);
  const dialDigits = digitsOf(phone.code);
  if (text.includes('+') || !digits.startsWith(dialDigits)) return digits;
  const rest = digits.slice(dialDigits.length);
  return rest.length === expectedCount(rest, phone) ? rest : digits;
}

/** The same for any edit; in what is left when the player deletes the "+" every digit is a national one. */
export const readPhoneEdit = (text: string, shown: string, phone: PhoneMaskConfig): string =>
  text === shown.slice(1) ? digitsOf(text) : readWholeNumber(text, phone);

export function isPhoneComplete(value: string, phone: PhoneMaskConfig): boolean {
  const digits = getNationalDigits(value, phone.code);
  return digits.length === expectedCount(digits, phone);
}

/** Whether a value is shown in the phone mask, beside the country's flag. */
export function isShownAsPhone(value: string, mode: ContactMode, phone: PhoneMaskConfig): boolean {
  if (mode !== 'auto') return mode === 'phone';
  if (!value || hasEmailCharacter(value)) return false;
  const digits = getNationalDigits(value, phone.code);
  return (
    (value.startsWith(phone.code) || /^[0-9]+$/.test(value)) && digits.length <= expectedCount(digits, phone)
  );
}

/** The form's value for what is shown: digits without a dial code get the one that stands before them on screen. */
export function toFormValue(value: string, mode: ContactMode, phone: PhoneMaskConfig): string {
  // Until the market's mask arrives nothing is known about its numbers.
  const isMaskKnown = phone.maskUserDigitsLength > 0;
  if (!isMaskKnown || !/^[0-9]+$/.test(value) || !isShownAsPhone(value, mode, phone)) return value;
  const digits = mode === 'phone' ? readWholeNumber(value, phone) : value;
  return phone.code + digits.slice(0, expectedCount(digits, phone));
}

/** `isDialCodeOpen`: the player began with a lone "+". */
export function shownText(
  value: string,
  mode: ContactMode,
  phone: PhoneMaskConfig,
  isDialCodeOpen: boolean,
): string {
  if (!value) return mode === 'phone' || isDialCodeOpen ? `${phone.code} ` : '';
  if (!isShownAsPhone(value, mode, phone)) return value;
  const digits = getNationalDigits(value, phone.code);
  return formatPhoneDisplay(digits, phone.getMaskForDigits(digits));
}

type ContactEdit = { readonly value: string; readonly isDialCodeOpen: boolean };

/** The player changed the shown text of a field that holds `value`. */
export function editContact(
  text: string,
  value: string,
  mode: ContactMode,
  phone: PhoneMaskConfig,
): ContactEdit {
  const as = (next: string): ContactEdit => ({
    value: toFormValue(next, mode, phone),
    isDialCodeOpen: false,
  });
  if (mode === 'email') return as(onlyContactCharacters(text));

  const digits = digitsOf(text);
  const isDialCodeAlone = !digits || digits === digitsOf(phone.code);
  if (mode === 'phone') {
    if (isDialCodeAlone) return as('');
    const typed = readPhoneEdit(text, shownText(value, mode, phone, false), phone);
    const userDigits = typed.slice(0, expectedCount(typed, phone));
    return as(userDigits && phone.code + userDigits);
  }

  if (text === '+' && !value) return { value: '', isDialCodeOpen: true };
  const wasText = hasEmailCharacter(value) || value.lastIndexOf('+') > 0;
  if (wasText || (/[A-Za-z]/.test(text) && !text.startsWith(phone.code)))
    return as(onlyContactCharacters(text));
  if (/[A-Za-z@]/.test(text) || /[._-]$/.test(text)) {
    // An e-mail character behind a phone: the number stays as typed, without dial code and mask.
    const rest = text.slice(text.startsWith(phone.code) ? phone.code.length : 0).replace(/[0-9\s()]/g, '');
    return as(onlyContactCharacters(getNationalDigits(text, phone.code) + rest));
  }
  if (isDialCodeAlone) return as('');
  const userDigits = getNationalDigits(text, phone.code);
  return as(userDigits.length <= expectedCount(userDigits, phone) ? phone.code + userDigits : userDigits);
}
