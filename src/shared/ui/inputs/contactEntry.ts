/**
 * Converts the text of a contact field into the form's value and the shown text. A phone's value is the dial code and
 * the national digits (+919876543210), and it is shown in the country's mask; anything else stays as typed. What the
 * player sees as a phone is always what is sent.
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

/** The number begins with another country's dial code, so it is no number of this market. */
const isForeign = (value: string, phone: PhoneMaskConfig): boolean =>
  value.startsWith('+') && !value.startsWith(phone.code);

/** The form's value for a phone. What is pasted behind the shown dial code may contain the dial code again. */
function readPhone(text: string, phone: PhoneMaskConfig): string {
  const number = text.slice(Math.max(text.lastIndexOf('+'), 0)).replace(/[^0-9+]/g, '');
  if (!digitsOf(number) || number === phone.code) return '';
  if (isForeign(number, phone)) return number;
  const national = getNationalDigits(number, phone.code);
  return phone.code + readNationalDigits(national, phone.maskUserDigitsLength, phone.code);
}

/** After a "+" the field shows the whole dial code, even if only a part of it is typed: "+", "+2", "+25". */
const isDialCodeBegun = (typed: string, phone: PhoneMaskConfig): boolean =>
  typed !== '' && phone.code.startsWith(typed);

/** The form's value for a text. */
export function toFormValue(text: string, mode: ContactFieldMode, phone: PhoneMaskConfig): string {
  const typed = withoutBlanks(text);
  // Before the market's mask has loaded nothing is known about its numbers.
  if (mode === 'email' || !phone.maskUserDigitsLength || !isNumber(typed)) return typed;
  const isBegun = typed !== phone.code && isDialCodeBegun(typed, phone);
  const held = readPhone(isBegun ? phone.code + typed.slice(1) : typed, phone);
  if (mode === 'phone' || isBegun || isPhoneComplete(held, phone)) return held;
  // After digits and hyphens an e-mail address may still follow; digits alone are formatted while they are typed.
  return /^\+?[0-9]+$/.test(typed) && isBeginning(held, phone) ? held : typed;
}

/** Whether a value is a phone of this market, complete or not. */
const isBeginning = (value: string, phone: PhoneMaskConfig): boolean => {
  const digits = getNationalDigits(value, phone.code);
  const expected = getExpectedPhoneDigitsCount(digits, phone.maskUserDigitsLength, phone.code);
  return !isForeign(value, phone) && digits.length <= expected;
};

/** Whether a text is shown in the phone mask, with the country's flag. */
export function isShownAsPhone(typed: string, mode: ContactFieldMode, phone: PhoneMaskConfig): boolean {
  if (mode !== 'auto') return mode === 'phone';
  const value = toFormValue(typed, mode, phone);
  const isPhone = /[0-9]$/.test(typed) && /^\+[0-9]+$/.test(value) && isBeginning(value, phone);
  return isPhone || typed === '+' || typed === phone.code;
}

/** A phone in the market's mask. Digits that don't fit are shown too, so that the player sees the mistake. */
export function formatPhone(value: string, phone: PhoneMaskConfig): string {
  if (isForeign(value, phone)) return value;
  const digits = getNationalDigits(value, phone.code);
  const mask = phone.getMaskForDigits(digits);
  return digits.length <= countMaskSlots(mask) ? formatPhoneDisplay(digits, mask) : `${phone.code} ${digits}`;
}

/** The shown text for the typed one. */
export function shownText(typed: string, mode: ContactFieldMode, phone: PhoneMaskConfig): string {
  if (!isShownAsPhone(typed, mode, phone)) return typed;
  const value = toFormValue(typed, mode, phone);
  return value ? formatPhone(value, phone) : `${phone.code} `;
}

/**
 * Applies an edit of the shown text to what was typed before, `typed`. `left` is the field's text after the last edit,
 * which a slow phone may not have replaced yet.
 */
export function editContact(
  text: string,
  typed: string,
  mode: ContactFieldMode,
  phone: PhoneMaskConfig,
  left = '',
): string {
  // All other characters stay, for the rules to refuse: without its "é" an address could be another person's.
  if (mode === 'email') return withoutBlanks(text);
  // Nothing is known yet about the market's numbers.
  if (mode === 'phone' && !phone.maskUserDigitsLength) return '';

  const shown = shownText(typed, mode, phone);
  const added = text.startsWith(shown) ? withoutBlanks(text.slice(shown.length)) : undefined;
  if (!typed && added === '+') return added;
  if (added !== undefined && isNumber(added) && isDialCodeBegun(typed, phone)) {
    // Some players type the shown dial code again, others only the number after it.
    const next = typed + added;
    return typed === phone.code || isDialCodeBegun(next, phone) ? next : phone.code + next.slice(1);
  }
  if (mode !== 'phone') return editLate(text, typed, shown, left) ?? editEither(text, typed, shown, phone);
  return isPhoneText(text.slice(text.startsWith(shown) ? shown.length : 0))
    ? editPhone(text, shown, phone)
    : typed;
}

/** "Tel: 98765 43210", but no address, and no "98765O3210": without the letter it would be somebody else's number. */
const isPhoneText = (text: string): boolean =>
  !text.includes('@') && isNumber(withoutBlanks(text).replace(/^[^0-9+]+|[^0-9]+$/g, ''));

function editPhone(text: string, shown: string, phone: PhoneMaskConfig): string {
  // The player deleted the "+": everything that is left counts as typed.
  const isPlusDeleted = text === shown.slice(1) && digitsOf(text) !== '';
  return isPlusDeleted ? phone.code + digitsOf(text) : readPhone(text, phone);
}

/**
 * The mask hides characters around the national number, such as a 0, the dial code or a hyphen. They are kept,
 * because an e-mail address may begin with them.
 */
function editEither(text: string, typed: string, shown: string, phone: PhoneMaskConfig): string {
  if (typed === '+' && text.startsWith(shown)) return withoutBlanks(text.slice(shown.length));
  const isMasked = shown !== typed && text.startsWith(phone.code);
  const next = withoutBlanks(isMasked ? repeatEdit(shown, text, typed) : text);
  const isEmptied = text.length < shown.length && (next === '+' || next === phone.code);
  return isEmptied ? '' : next;
}

/**
 * "98765@" is no phone any more, but the next key can come while the field still has its mask: "+91 98765@m". Undefined
 * for an edit of the shown text.
 */
function editLate(text: string, typed: string, shown: string, left: string): string | undefined {
  if (!left || text.startsWith(shown)) return undefined;
  let same = 0;
  while (same < left.length && left[same] === text[same]) same++;
  const replaced = left.slice(same);
  const isAtEnd = !replaced || (same > 0 && shown === typed && typed.endsWith(replaced));
  return isAtEnd
    ? withoutBlanks(typed.slice(0, typed.length - replaced.length) + text.slice(same))
    : undefined;
}

/** Applies the change from `before` to `after` to `typed`, which ends with the same digits. */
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
