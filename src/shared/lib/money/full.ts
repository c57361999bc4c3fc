/** Everything of `index`, with the currency table and the earlier formatters. */
export { CURRENCY_FORMATS, getCurrencyFormat } from './currencyFormats';
export {
  CRYPTO_DISPLAY_FRACTION_DIGITS,
  convertAmount,
  formatAmountNumber,
  formatMoney,
  formatMoneyShort,
  formatRate,
  NBSP,
} from './formatMoney';
export {
  formatRoundedValue,
  getCurrencySymbol,
  priceFormat,
  priceFormatWithoutCurrency,
  priceFormatWithoutCurrencyAndWithShortener,
} from './priceFormat';
