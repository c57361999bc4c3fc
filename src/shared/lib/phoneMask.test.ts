import { formatPhoneDisplay, getUserDigits, isUserDigitsPrefixAllowed } from './phoneMask';
import { formatKnownPhone, phoneMaskConfigOf } from './phoneMaskConfig';

test.each([
  ['', '+254 DDDD DDDDD', ''],
  ['7', '+254 DDDD DDDDD', '+254 7'],
  ['7123', '+254 DDDD DDDDD', '+254 7123'],
  ['712345678', '+254 DDDD DDDDD', '+254 7123 45678'],
  ['71234567899', '+254 DDDD DDDDD', '+254 7123 45678'],
  ['123', '+1(DDD) DDD', '+1(123'],
  ['1234', '+1(DDD) DDD', '+1(123) 4'],
])('digits "%s" in %s are shown as "%s"', (digits, mask, shown) => {
  expect(formatPhoneDisplay(digits, mask)).toBe(shown);
});

test('an Australian number begins with 4 or 04, also while it is typed', () => {
  const allowed = ['', '0', '4', '04', '0412', '05', '00', '1'].filter((digits) =>
    isUserDigitsPrefixAllowed('+61', digits),
  );
  expect(allowed).toEqual(['', '0', '4', '04', '0412']);
  expect(isUserDigitsPrefixAllowed('+254', '1')).toBe(true);
});

test.each([
  ['India', { code: '+91', mask: '99999-99999', iso: 'IN' }, '+91 DDDDD DDDDD', '91', 10, 15, '🇮🇳'],
  ['Kenya', { code: '+254', mask: '999', iso: 'KE' }, '+254 DDDD DDDDDD', '254', 10, 16, '🇰🇪'],
  [
    'a mask in brackets',
    { code: '+1', mask: '(999) 999-9999', iso: 'US' },
    '+1(DDD) DDD DDDD',
    '1',
    10,
    16,
    '🇺🇸',
  ],
  ['no mask', { code: '+48', mask: null, iso: 'PL' }, '+48 DDD DDD DDD', '48', 9, 15, '🇵🇱'],
  ['an iso code alone', { iso: 'CO' }, '+57 DDD DDDDDDD', '57', 10, 15, '🇨🇴'],
  ['no configuration', undefined, '+91 ', undefined, 0, 0, '🇮🇳'],
])('phone mask of %s', (_name, country, mask, countryCodeDigits, slots, longest, flag) => {
  expect(phoneMaskConfigOf(country)).toMatchObject({
    mask,
    countryCodeDigits,
    maskUserDigitsLength: slots,
    maxFormattedPhoneLength: longest,
    flag,
  });
});

test('the mask follows a leading 0 where national numbers may have one', () => {
  const { getMaskForDigits } = phoneMaskConfigOf({ code: '+254' });
  expect([getMaskForDigits('7'), getMaskForDigits('07')]).toEqual(['+254 DDDD DDDDD', '+254 DDDD DDDDDD']);
});

test.each([
  ['+91 98765 43210', '91', '9876543210'],
  ['+91 98765 43210', '', '919876543210'],
  ['98765 43210', '91', '9876543210'],
  [null, '91', ''],
])('the national digits of %s behind "%s" are %s', (value, countryCode, digits) => {
  expect(getUserDigits(value, countryCode)).toBe(digits);
});

test.each([
  ['919876543210', '+91 98765 43210'],
  ['+91 98765-43210', '+91 98765 43210'],
  ['91987654321', '+91987654321'],
  ['4915123456789', '+4915123456789'],
  ['', ''],
  [null, ''],
])('the known number %s is written "%s"', (phone, shown) => {
  const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999' });
  expect(formatKnownPhone(phone, india)).toBe(shown);
  expect(formatKnownPhone(phone, phoneMaskConfigOf(undefined))).toBe(shown.replaceAll(' ', ''));
});
