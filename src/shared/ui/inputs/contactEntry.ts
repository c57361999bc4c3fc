/**
 * What a contact field makes of a text: the value that the form holds, and what it shows for that value.
 * A phone is held as the dial code and the national digits (+919876543210) and shown in the country's mask;
 * anything else is held and shown as typed. What the player sees as a phone is always what is sent.
 */
import { type ContactFieldMode, getNationalDigits, isPhoneComplete } from '@/shared/lib/contact';
import {
  countMaskSlots,
  digitsOf,
  formatPhoneDisplay,
  getExpectedPhoneDigitsCount,
  readNationalDigits,
} from '@/shared/lib/phoneMask';
import type { PhoneMaskConfig } from '@/shared/lib/phoneMaskConfig';
import { withoutBlanks } from '@/shared/lib/typedText';

/** Digits and what people write between them: "0803-123-4567", "064/123-4567", "+54 (11) 2345.6789". */
const isNumber = (text: string): boolean => /^[0-9+()./\u2010-\u2015\u2212-]*$/.test(text);

/** Another country's dial code stands before the number: this market takes none of its numbers. */
const isForeign = (value: string, phone: PhoneMaskConfig): boolean =>
  value.startsWith('+') && !value.startsWith(phone.code);

/** A phone as the form holds it. What is put behind the dial code that the field shows may bring its own. */
function readPhone(text: string, phone: PhoneMaskConfig): string {
  const number = text.slice(Math.max(text.lastIndexOf('+'), 0)).replace(/[^0-9+]/g, '');
  if (!digitsOf(number) || number === phone.code) return '';
  if (isForeign(number, phone)) return number;
  const national = getNationalDigits(number, phone.code);
  return phone.code + readNationalDigits(national, phone.maskUserDigitsLength, phone.code);
}

/** After a "+" the field shows the whole dial code, however much of it is typed: "+", "+2", "+25". */
const isDialCodeBegun = (typed: string, phone: PhoneMaskConfig): boolean =>
  typed !== '' && phone.code.startsWith(typed);

/** What the form holds for a text. */
export function toFormValue(text: string, mode: ContactFieldMode, phone: PhoneMaskConfig): string {
  const typed = withoutBlanks(text);
  // Until the market's mask arrives nothing is known about its numbers.
  if (mode === 'email' || !phone.maskUserDigitsLength || !isNumber(typed)) return typed;
  const isBegun = typed !== phone.code && isDialCodeBegun(typed, phone);
  const held = readPhone(isBegun ? phone.code + typed.slice(1) : typed, phone);
  if (mode === 'phone' || isBegun || isPhoneComplete(held, phone)) return held;
  // Behind digits and hyphens an address may still go on; digits alone are laid out while they are typed.
  return /^\+?[0-9]+$/.test(typed) && isBeginning(held, phone) ? held : typed;
}

/** Whether a value is a phone of this market, perhaps one that is still typed. */
const isBeginning = (value: string, phone: PhoneMaskConfig): boolean => {
  const digits = getNationalDigits(value, phone.code);
  const expected = getExpectedPhoneDigitsCount(digits, phone.maskUserDigitsLength, phone.code);
  return !isForeign(value, phone) && digits.length <= expected;
};

/** Whether a text is shown in the phone mask, beside the country's flag. */
export function isShownAsPhone(typed: string, mode: ContactFieldMode, phone: PhoneMaskConfig): boolean {
  if (mode !== 'auto') return mode === 'phone';
  const value = toFormValue(typed, mode, phone);
  const isPhone = /[0-9]$/.test(typed) && /^\+[0-9]+$/.test(value) && isBeginning(value, phone);
  return isPhone || typed === '+' || typed === phone.code;
}

/** A phone in the market's mask, whole: digits for which the mask has no place show that something is wrong. */
export function formatPhone(value: string, phone: PhoneMaskConfig): string {
  if (isForeign(value, phone)) return value;
  const digits = getNationalDigits(value, phone.code);
  const mask = phone.getMaskForDigits(digits);
  return digits.length <= countMaskSlots(mask) ? formatPhoneDisplay(digits, mask) : `${phone.code} ${digits}`;
}

/** What a field shows for what was typed into it. */
export function shownText(typed: string, mode: ContactFieldMode, phone: PhoneMaskConfig): string {
  if (!isShownAsPhone(typed, mode, phone)) return typed;
  const value = toFormValue(typed, mode, phone);
  return value ? formatPhone(value, phone) : `${phone.code} `;
}

/** The player changed the shown text of a field into which he had typed `typed`: what he has typed now. */
export function editContact(
  text: string,
  typed: string,
  mode: ContactFieldMode,
  phone: PhoneMaskConfig,
): string {
  // Any other character stays, for the rules to refuse: without its "é" an address would be somebody else's.
  if (mode === 'email') return withoutBlanks(text);
  // Nothing is known yet of the market's numbers.
  if (mode === 'phone' && !phone.maskUserDigitsLength) return '';

  const shown = shownText(typed, mode, phone);
  const added = text.startsWith(shown) ? withoutBlanks(text.slice(shown.length)) : undefined;
  if (!typed && added === '+') return added;
  if (added !== undefined && isNumber(added) && isDialCodeBegun(typed, phone)) {
    // Some type the dial code that the field shows once more, others the number behind it.
    const next = typed + added;
    return typed === phone.code || isDialCodeBegun(next, phone) ? next : phone.code + next.slice(1);
  }
  return mode === 'phone' ? editPhone(text, shown, phone) : editEither(text, typed, shown, phone);
}

function editPhone(text: string, shown: string, phone: PhoneMaskConfig): string {
  // The player deleted the "+": all that is left counts as typed.
  const isPlusDeleted = text === shown.slice(1) && digitsOf(text) !== '';
  return isPlusDeleted ? phone.code + digitsOf(text) : readPhone(text, phone);
}

/**
 * The mask hides what was typed around the national number, such as a 0, the dial code or a hyphen. It stays typed: an
 * address may begin with all that.
 */
function editEither(text: string, typed: string, shown: string, phone: PhoneMaskConfig): string {
  if (typed === '+' && text.startsWith(shown)) return withoutBlanks(text.slice(shown.length));
  const isMasked = shown !== typed && text.startsWith(phone.code);
  const next = withoutBlanks(isMasked ? repeatEdit(shown, text, typed) : text);
  const isEmptied = text.length < shown.length && (next === '+' || next === phone.code);
  return isEmptied ? '' : next;
}

/** Makes the change from `before` to `after` in `typed`, which has the same digits at its end. */
function repeatEdit(before: string, after: string, typed: string): string {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++;

  const placeBefore = (rest: string) => {
    let place = typed.length;
    for (let digits = digitsOf(rest).length; digits > 0 && place > 0; place--)
      if (/[0-9]/.test(typed[place - 1] ?? '')) digits--;
    return place;
  };
  return (
    typed.slice(0, placeBefore(before.slice(start))) +
    after.slice(start, after.length - end) +
    typed.slice(placeBefore(before.slice(before.length - end)))
  );
}
