import { formatMoney } from '@/shared/lib/money';
import { digitsOf } from '@/shared/lib/phoneMask';
import { withoutBlanks } from '@/shared/lib/typedText';

/** The digits of an amount in whole units, without leading zeros; empty for no amount. */
export const amountDigits = (text: string): string => digitsOf(text).replace(/^0+(?=[0-9])/, '');

export const shownAmount = (digits: string, currency: string): string =>
  digits && formatMoney(Number(digits), currency, { fractionDigits: 0 });

/** The position after the last digit, which may be before the currency's token; 0 without an amount. */
export const caretAfterDigits = (shown: string): number => shown.replace(/[^0-9]+$/, '').length;

/** Whether a selection has all digits, with or without the currency beside them. */
export const isWholeAmount = (selection: { start: number; end: number }, shown: string): boolean =>
  selection.start <= shown.search(/[0-9]/) && selection.end >= caretAfterDigits(shown);

/** The field shows its own separators only, but what the player means depends on those that he has typed. */
export type AmountEntry = {
  /** The resulting whole units. */
  readonly digits: string;
  /** Everything that was typed for them. */
  readonly typed: string;
  /** The field's text after the last edit, which a slow phone may not have replaced before the next one. */
  readonly left: string;
};

export const entryOf = (digits: string): AmountEntry => ({ digits, typed: digits, left: '' });

/** Digits and separators, without the full stop of "Rs.". */
const numberIn = (text: string): string => text.replace(/[a-z]+\./gi, '').replace(/[^0-9.,]/g, '');

/** More than one number, or none: "500-1000", "2500 for 2", "1e5". */
const isMixed = (text: string): boolean => !/^[^0-9]*[0-9.,'’]*[^0-9]*$/.test(withoutBlanks(text));

/** Plain digits, or whole groups: "2,500", "1,00,000", "12.345.678". */
const isWhole = (number: string): boolean =>
  /^[0-9]*$/.test(number) || /^[1-9][0-9]{0,2}([.,])(?:[0-9]{2,3}\1)*[0-9]{3}$/.test(number);

/** The whole units of a number. Cents are dropped; undefined when it is ambiguous: "1500.005". */
function unitsOf(number: string): string | undefined {
  const units = isWhole(number) ? number : number.match(/^(.+)[.,][0-9]{0,2}$/)?.[1];
  return units !== undefined && isWhole(units) ? amountDigits(units) : undefined;
}

/** Only characters of the amount were deleted, not the currency beside it, so nothing was pasted over it. */
function isShortened(text: string, whole: string): boolean {
  let same = 0;
  while (same < text.length && text[same] === whole[same]) same += 1;
  const token = whole.match(/[^0-9.,]*$/)?.[0] ?? '';
  return text.length < whole.length && text.endsWith(token) && whole.endsWith(text.slice(same));
}

/** The player has edited the shown text. An edit that gives no amount is ignored. */
export function editAmount(text: string, shown: string, entry: AmountEntry): AmountEntry {
  const isLeftShortened = isShortened(text, entry.left);
  // After a deletion the separators no longer stand between groups: "15,000" has become "15,00".
  if (isShortened(text, shown) || (isLeftShortened && amountDigits(entry.left) === entry.digits))
    return { ...entryOf(amountDigits(text)), left: text };
  if (isLeftShortened) {
    const typed = numberIn(text);
    return { digits: unitsOf(typed) ?? entry.digits, typed, left: text };
  }
  // A single key that is no digit is ignored; a whole text is taken as it is meant, or not at all.
  const isPasted = [shown, entry.left].every((known) => text.length > known.length + 1);
  const currency = shown.slice(caretAfterDigits(shown));
  if (isPasted && isMixed(text.replace(currency, ''))) return { ...entry, left: text };
  const number = numberIn(text);
  if (number === numberIn(shown)) return entry;

  // What was in the field before: the shown amount, or the typed text if that has not been replaced yet.
  const stood = [shown, ...(entry.left ? [entry.left] : [])]
    .map(numberIn)
    .sort((a, b) => b.length - a.length);
  const before = stood.find((known) => number.length > known.length && number.startsWith(known));
  const added = number.slice(before?.length);
  const typed = before === undefined ? number : entry.typed + added;

  const digits = unitsOf(typed);
  if (digits !== undefined) return { digits, typed, left: text };
  const isTyping = before !== undefined && added.length === 1 && entry.digits !== '';
  if (!isTyping) return { ...entry, left: text };
  // After complete groups another digit makes the amount longer ("2,5000"). Otherwise one more key may complete a
  // group: "1,00,0" is on the way to "1,00,000".
  if (!isWhole(entry.typed) || !/[0-9]/.test(added)) return { ...entry, typed, left: text };
  const longer = entry.digits + added;
  return { digits: longer, typed: longer, left: text };
}
