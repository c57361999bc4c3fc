import { lookUp } from '../lookUp';
import type { MoneyLocale } from './decimalText';

export type CurrencyFormat = {
  /** What is printed for the currency; may be empty. */
  readonly token: string;
  readonly position: 'before' | 'after';
  /** Whether a no-break space separates token and number. */
  readonly space: boolean;
  readonly locale: MoneyLocale;
  /** Of the short form ("2,5M"). */
  readonly decimalSeparator: string;
  readonly fractionDigits: number;
};

const DEFAULT_CURRENCY_FORMAT: CurrencyFormat = {
  token: '',
  position: 'before',
  space: true,
  locale: 'en',
  decimalSeparator: '.',
  fractionDigits: 2,
};

const comma = { ...DEFAULT_CURRENCY_FORMAT, decimalSeparator: ',' };

export const CURRENCY_FORMATS: Readonly<Record<string, CurrencyFormat | undefined>> = {
  ARS: { ...comma, token: '$', locale: 'es-AR' },
  AUD: { ...DEFAULT_CURRENCY_FORMAT, token: 'A$', space: false },
  COP: { ...comma, token: '$', locale: 'es-CO' },
  INR: { ...DEFAULT_CURRENCY_FORMAT, token: '₹', locale: 'en-IN' },
  KES: { ...DEFAULT_CURRENCY_FORMAT, token: 'KES' },
  NGN: { ...DEFAULT_CURRENCY_FORMAT, token: '₦', space: false },
  PLN: { ...comma, token: 'PLN', position: 'after', locale: 'pl' },
  RSD: { ...comma, token: 'RSD', position: 'after', locale: 'sr' },
};

/** A currency that is not in the table is printed by its code. */
export function getCurrencyFormat(code?: string): CurrencyFormat {
  const token = (code ?? '').toUpperCase();
  return lookUp(CURRENCY_FORMATS, token) ?? { ...DEFAULT_CURRENCY_FORMAT, token };
}
