/** Earlier formatters, which leave currency signs and locales to the platform. New code uses `formatMoney`. */

const DEFAULT_LOCALE = 'ru-RU';

const roundedText = (value: number): string => String(Math.round(value * 100) / 100);

export function priceFormat(
  value: number,
  currency?: string,
  display: string = 'symbol',
  decimals = 2,
  locale = DEFAULT_LOCALE,
): string {
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals };
  try {
    if (currency && display !== 'letter')
      return new Intl.NumberFormat(locale, { ...digits, style: 'currency', currency }).format(value);
    const number = new Intl.NumberFormat(locale, digits).format(value);
    return currency ? `${number} ${currency}` : number;
  } catch {
    return String(value);
  }
}

export function priceFormatWithoutCurrency(
  value: number,
  symbol?: string,
  decimals = 2,
  locale = DEFAULT_LOCALE,
): string {
  const price = priceFormat(value, undefined, 'symbol', decimals, locale);
  const at = symbol ? price.indexOf(symbol) : -1;
  if (!symbol || at < 0) return price;
  return price.slice(0, at).trimEnd() + price.slice(at + symbol.length).trimStart();
}

export function getCurrencySymbol(
  currency: { readonly isoCode: string; readonly symbol?: string },
  code?: string,
  locale = DEFAULT_LOCALE,
): string {
  if (currency.symbol && !code) return currency.symbol;
  const wanted = code || currency.isoCode;
  try {
    return new Intl.NumberFormat(locale, { style: 'currency', currency: wanted, maximumFractionDigits: 0 })
      .format(0)
      .replace(/[\d\s.,]/g, '');
  } catch {
    return wanted;
  }
}

export const formatRoundedValue = (value: number, suffix: string): string => roundedText(value) + suffix;

export function priceFormatWithoutCurrencyAndWithShortener(
  value: number,
  currency: { readonly symbol?: string },
  locale = DEFAULT_LOCALE,
): string {
  if (value === 0) return '0';
  if (value < 1_000) return priceFormatWithoutCurrency(value, currency.symbol, 2, locale);
  return value < 1_000_000
    ? formatRoundedValue(value / 1_000, 'K')
    : formatRoundedValue(value / 1_000_000, 'M');
}
