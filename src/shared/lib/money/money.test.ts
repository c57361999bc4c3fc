import { decimalText, type MoneyLocale } from './decimalText';
import {
  convertAmount,
  formatAmountNumber,
  formatMoney,
  formatMoneyShort,
  formatRate,
  getCurrencySymbol,
  priceFormat,
  priceFormatWithoutCurrency,
  priceFormatWithoutCurrencyAndWithShortener,
} from './full';

/** "·" stands for the no-break space. */
const readable = (text: string | null) => text?.replace(/\u00a0/g, '·') ?? null;

test.each([
  [1234.5, 'INR', undefined, '₹·1,234.50'],
  [123456.789, 'INR', undefined, '₹·1,23,456.79'],
  [999.999, 'INR', undefined, '₹·1,000.00'],
  [5000, 'INR', 0, '₹·5,000'],
  [1234.5, 'NGN', undefined, '₦1,234.50'],
  [1234.5, 'AUD', undefined, 'A$1,234.50'],
  [1234.5, 'ARS', undefined, '$·1.234,50'],
  [1234.5, 'PLN', undefined, '1·234,50·PLN'],
  [-1234.5, 'KES', undefined, '-KES·1,234.50'],
  [-0.004, 'INR', undefined, '₹·0.00'],
  [-5, 'RSD', undefined, '-5,00·RSD'],
  [10, 'usd', undefined, 'USD·10.00'],
  [10, undefined, undefined, '10.00'],
  [Number.NaN, 'KES', undefined, 'KES·0.00'],
])('formatMoney(%p, %p) with %p decimals', (amount, code, fractionDigits, text) => {
  expect(readable(formatMoney(amount, code, { fractionDigits }))).toBe(text);
});

test.each([
  [999999, 'INR', undefined, '₹·9,99,999.00'],
  [999999, 'INR', { withThousands: true }, '₹·1M'],
  [999500000, 'INR', undefined, '₹·999.5M'],
  [999995000, 'INR', undefined, '₹·1B'],
  [1234567, 'INR', { fractionDigits: 0 }, '₹·1.23M'],
  [1005000, 'INR', undefined, '₹·1M'],
  [2675000, 'INR', undefined, '₹·2.68M'],
  [12345, 'NGN', { withThousands: true }, '₦12.35K'],
  [2500000, 'PLN', undefined, '2,5M·PLN'],
  [-1500000, 'KES', undefined, '-KES·1.5M'],
  [1e12, 'AUD', undefined, 'A$1000B'],
])('formatMoneyShort(%p, %p, %p)', (amount, code, options, text) => {
  expect(readable(formatMoneyShort(amount, code, options))).toBe(text);
});

test('numbers without a token, conversions and rates', () => {
  expect(formatAmountNumber(-1234.5, 'INR')).toBe('-1,234.50');
  expect(convertAmount(100, 0.0123, 'INR')).toBe('1.23');
  expect([convertAmount(0, 0.5), convertAmount(-1, 0.5), convertAmount(0.00000001, 0.1)]).toEqual([
    null,
    null,
    null,
  ]);
  expect([formatRate(0.00000012, 'INR'), formatRate(12345.678, 'ARS')]).toEqual(['0.00000012', '12.345,678']);
});

test('every locale groups and rounds as the locale data of a complete engine says', () => {
  const locales: MoneyLocale[] = ['en', 'en-IN', 'es-AR', 'es-CO', 'pl', 'sr'];
  const amounts = [0, 0.005, 1.005, 9.995, 99.995, 999.5, 1e-7, 2 ** 53, 123456789012.345];
  for (let i = 1; i <= 500; i++) amounts.push((Math.abs(Math.sin(i)) * 10 ** (i % 14)) / (1 + (i % 3)));
  for (const locale of locales) {
    for (const [least, most] of [
      [0, 0],
      [2, 2],
      [0, 8],
    ] as const) {
      const engine = new Intl.NumberFormat(locale, {
        minimumFractionDigits: least,
        maximumFractionDigits: most,
        useGrouping: 'always',
      });
      expect(amounts.map((amount) => decimalText(amount, locale, least, most))).toEqual(
        amounts.map((amount) => engine.format(amount)),
      );
    }
  }
});

test('earlier formatters', () => {
  const rupee = { isoCode: 'INR', symbol: '' };
  expect([
    readable(priceFormat(1234.5)),
    readable(priceFormat(1234.5, 'INR')),
    readable(priceFormat(1234.5, 'INR', 'letter', 0)),
    priceFormat(1234.5, 'no currency'),
    priceFormatWithoutCurrency(5, '5'),
    getCurrencySymbol({ ...rupee, symbol: 'Rs' }),
    getCurrencySymbol(rupee),
    getCurrencySymbol(rupee, 'no currency'),
    priceFormatWithoutCurrencyAndWithShortener(0, rupee),
    priceFormatWithoutCurrencyAndWithShortener(999, rupee),
    priceFormatWithoutCurrencyAndWithShortener(1_250, rupee),
    priceFormatWithoutCurrencyAndWithShortener(1_250_000, rupee),
  ]).toEqual([
    '1·234,50',
    '1·234,50·₹',
    '1·235 INR',
    '1234.5',
    ',00',
    'Rs',
    '₹',
    'no currency',
    '0',
    '999,00',
    '1.25K',
    '1.25M',
  ]);
});
