import { formatMoney } from '@/shared/lib/money';
import { digitsOf } from '@/shared/lib/phoneMask';

/** The digits of an amount in whole units, without leading zeros; empty for no amount. */
export const amountDigits = (text: string): string => digitsOf(text).replace(/^0+(?=[0-9])/, '');

const separatorsIn = (text: string): number => text.replace(/[^.,]/g, '').length;

/** `isBehindSeparator`: the player has typed a decimal separator, which the field does not show. */
type AmountEdit = { readonly digits: string; readonly isBehindSeparator: boolean };

/**
 * The player changed the shown text. The field takes whole units: cents that are typed or pasted are left out, or they
 * would make the amount a hundred times as large.
 */
export function editAmount(text: string, shown: string, isBehindSeparator: boolean): AmountEdit {
  const added = text.length - shown.length;
  if (added > 1) {
    return { digits: amountDigits(text.replace(/[.,][0-9]{1,2}(?=[^0-9]*$)/, '')), isBehindSeparator: false };
  }
  const digits = amountDigits(text);
  if (added < 1) return { digits, isBehindSeparator: false };
  const isSeparator = separatorsIn(text) > separatorsIn(shown);
  return isSeparator || isBehindSeparator
    ? { digits: amountDigits(shown), isBehindSeparator: true }
    : { digits, isBehindSeparator: false };
}

export const shownAmount = (digits: string, currency: string): string =>
  digits && formatMoney(Number(digits), currency, { fractionDigits: 0 });

/** Just behind the last digit, which may stand before the currency's token; 0 without an amount. */
export const caretAfterDigits = (shown: string): number => shown.replace(/[^0-9]+$/, '').length;
