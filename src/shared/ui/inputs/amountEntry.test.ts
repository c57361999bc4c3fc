import { amountDigits, editAmount, shownAmount } from './amountEntry';

/** The digits after a player has typed key by key behind the last digit. */
function type(keys: string, currency: string): string {
  let state = { digits: '', isBehindSeparator: false };
  for (const key of keys) {
    const shown = shownAmount(state.digits, currency);
    const end = shown.search(/[^0-9]*$/);
    const text =
      key === '<' ? shown.slice(0, end - 1) + shown.slice(end) : shown.slice(0, end) + key + shown.slice(end);
    state = editAmount(text, shown, state.isBehindSeparator);
  }
  return state.digits;
}

test.each([
  ['500', '500'],
  ['500.00', '500'],
  ['1500,5', '1500'],
  ['1500<', '150'],
  ['500.0<', '50'],
  ['50x0', '500'],
])('%s typed into the field is %s', (keys, digits) => {
  expect(['INR', 'RSD', 'PLN'].map((currency) => type(keys, currency))).toEqual([digits, digits, digits]);
});

test.each([
  ['500.00', '500'],
  ['₹1,50,000', '150000'],
  ['12.345.678,90 RSD', '12345678'],
  ['1 500', '1500'],
  ['1.500', '1500'],
])('%s pasted into the field is %s', (text, digits) => {
  expect(editAmount(text, '', false).digits).toBe(digits);
  expect(amountDigits(text).startsWith(digits)).toBe(true);
});
