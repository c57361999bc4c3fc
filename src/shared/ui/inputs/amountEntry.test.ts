import { type AmountEntry, amountDigits, editAmount, entryOf, shownAmount } from './amountEntry';

/** The digits after typing key by key behind the last digit of `start`; "<" deletes one. */
function type(keys: string, currency: string, isLate = (_key: string) => false, start = ''): string {
  let entry: AmountEntry = entryOf(start);
  /** The text in the native field. On a slow phone a key can come before the formatted amount. */
  let field = shownAmount(start, currency);
  for (const key of keys) {
    const shown = shownAmount(entry.digits, currency);
    if (!isLate(key)) field = shown;
    const end = field.search(/[^0-9.,]*$/);
    field =
      key === '<' ? field.slice(0, end - 1) + field.slice(end) : field.slice(0, end) + key + field.slice(end);
    entry = editAmount(field, shown, entry);
  }
  return entry.digits;
}

const CURRENCIES = ['INR', 'RSD', 'PLN', 'AUD'];

test.each([
  ['500', '500'],
  ['500.00', '500'],
  ['1500,5', '1500'],
  ['1500<', '150'],
  ['500.0<', '50'],
  ['50x0', '500'],
  ['2,500', '2500'],
  ['2.500,50', '2500'],
  ['2,50000', '250000'],
  ['2,500<0', '2500'],
  ['1,00,000', '100000'],
  ['12,34,567.89', '1234567'],
  ['1500.005', '1500'],
  ['1500.005<0', '1500'],
  ['.500', '500'],
])('%s typed into the field is %s', (keys, digits) => {
  expect(CURRENCIES.map((currency) => type(keys, currency))).toEqual(CURRENCIES.map(() => digits));
  expect(CURRENCIES.map((currency) => type(keys, currency, (key) => key !== '<'))).toEqual(
    CURRENCIES.map(() => digits),
  );
});

test.each([
  ['15000', '<<', '150'],
  ['15000', '<<<', '15'],
  ['15000', '<<3', '1503'],
  ['', '500.05<', '500'],
  ['', '500.<5', '5005'],
  ['', '2,50<0', '2'],
])('behind "%s", %s typed before the amount is drawn leaves %s', (start, keys, digits) => {
  expect(CURRENCIES.map((currency) => type(keys, currency, () => true, start))).toEqual(
    CURRENCIES.map(() => digits),
  );
});

test.each([
  ['500.00', '500'],
  ['₹1,50,000', '150000'],
  ['12.345.678,90 RSD', '12345678'],
  ['1 500', '1500'],
  ['1.500', '1500'],
  ['Rs. 2,500/-', '2500'],
])('%s pasted into the field is %s', (text, digits) => {
  expect(editAmount(text, '', entryOf('')).digits).toBe(digits);
  expect(amountDigits(text).startsWith(digits)).toBe(true);
});

test.each([
  ['1500.005', '700'],
  ['0.500', '700'],
  ['500 - 1000', '700'],
  ['2500 for two', '2500'],
  ['1.5e5 today', '700'],
  ['12.50', '12'],
  ['70', '70'],
  ['', ''],
])('%s pasted over 700 leaves %s', (text, digits) => {
  const left = CURRENCIES.map(
    (currency) => editAmount(text, shownAmount('700', currency), entryOf('700')).digits,
  );
  expect(left).toEqual(CURRENCIES.map(() => digits));
});
