import { getUserDigits } from './phone';

test.each([
  ['+91 98765 43210', '91', '9876543210'],
  ['+91 98765 43210', '', '919876543210'],
  ['98765 43210', '91', '9876543210'],
  [null, '91', ''],
])('the national digits of %s behind "%s" are %s', (value, countryCode, digits) => {
  expect(getUserDigits(value, countryCode)).toBe(digits);
});
