import { type CurrencyFormat, getCurrencyFormat } from './currencyFormats';
import { decimalText } from './decimalText';

export const NBSP = '\u00a0';

export const CRYPTO_DISPLAY_FRACTION_DIGITS = 8;

type FormatOptions = { readonly fractionDigits?: number };
type ShortFormatOptions = FormatOptions & { readonly withThousands?: boolean };

/** Anything but a finite number counts as 0: amounts come from servers and forms. */
const finiteOrZero = (amount: number): number => (Number.isFinite(amount) ? amount : 0);

function withToken(number: string, { token, position, space }: CurrencyFormat): string {
  if (!token) return number;
  const gap = space ? NBSP : '';
  return position === 'before' ? token + gap + number : number + gap + token;
}

function numberWithSign(amount: number, format: CurrencyFormat, options?: FormatOptions) {
  const value = finiteOrZero(amount);
  const decimals = options?.fractionDigits ?? format.fractionDigits;
  const number = decimalText(Math.abs(value), format.locale, decimals, decimals);
  // An amount that rounds to zero has no sign.
  return { sign: value < 0 && /[1-9]/.test(number) ? '-' : '', number };
}

/** The amount without its currency's token. */
export function formatAmountNumber(amount: number, currencyCode?: string, options?: FormatOptions): string {
  const { sign, number } = numberWithSign(amount, getCurrencyFormat(currencyCode), options);
  return sign + number;
}

/** An amount in the format of its currency: "₹ 1,23,456.79", "-5,00 RSD". */
export function formatMoney(amount: number, currencyCode?: string, options?: FormatOptions): string {
  const format = getCurrencyFormat(currencyCode);
  const { sign, number } = numberWithSign(amount, format, options);
  return sign + withToken(number, format);
}

/** Millions and more, and thousands if asked, with a suffix and at most two decimals: "₹ 1.23M". */
export function formatMoneyShort(
  amount: number,
  currencyCode?: string,
  options?: ShortFormatOptions,
): string {
  const value = finiteOrZero(amount);
  const magnitude = Math.abs(value);
  if (magnitude < (options?.withThousands === true ? 1_000 : 1_000_000))
    return formatMoney(value, currencyCode, options);

  const format = getCurrencyFormat(currencyCode);
  let unit = magnitude >= 1e9 ? 3 : magnitude >= 1e6 ? 2 : 1;
  let scaled = Math.round((magnitude / 1_000 ** unit) * 100) / 100;
  // What rounds to a thousand of its unit becomes one of the next: 999,995 thousand is 1B.
  if (scaled >= 1_000 && unit < 3) {
    scaled /= 1_000;
    unit += 1;
  }
  const number = String(scaled).replace('.', format.decimalSeparator) + ' KMB'.charAt(unit);
  return (value < 0 ? '-' : '') + withToken(number, format);
}

/** The value of an amount at a crypto rate; null when that is zero. */
export function convertAmount(amount: number, rate: number, currencyCode?: string): string | null {
  const product = Number((amount * rate).toFixed(CRYPTO_DISPLAY_FRACTION_DIGITS));
  if (!Number.isFinite(product) || product <= 0) return null;
  return decimalText(product, getCurrencyFormat(currencyCode).locale, 0, CRYPTO_DISPLAY_FRACTION_DIGITS);
}

/** An exchange rate, with as many decimals as it has. */
export function formatRate(rate: number, currencyCode?: string): string {
  const value = finiteOrZero(rate);
  return (value < 0 ? '-' : '') + decimalText(Math.abs(value), getCurrencyFormat(currencyCode).locale, 0, 20);
}
