import { formatMoney } from '@/shared/lib/money';
import { digitsOf } from '@/shared/lib/phoneMask';

/** The digits of an amount in whole units, without leading zeros; empty for no amount. */
export const amountDigits = (text: string): string => digitsOf(text).replace(/^0+(?=[0-9])/, '');

export const shownAmount = (digits: string, currency: string): string =>
  digits && formatMoney(Number(digits), currency, { fractionDigits: 0 });

/** Just behind the last digit, which may stand before the currency's token; 0 without an amount. */
export const caretAfterDigits = (shown: string): number => shown.replace(/[^0-9]+$/, '').length;
