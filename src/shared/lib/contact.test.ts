import {
  detectInputType,
  detectMethod,
  formatPhoneForApi,
  formatProfilePhone,
  restoreContactFormat,
  validateEmailOrPhone,
} from './contact';

test.each([
  ['', 'auto'],
  ['   ', 'auto'],
  ['123456', 'auto'],
  ['1234567', 'phone'],
  ['+1234567', 'phone'],
  ['(12) 345-678', 'phone'],
  ['123\u00a04567', 'phone'],
  ['123+4567', 'auto'],
  ['++1234567', 'auto'],
  ['12.34567', 'auto'],
  ['player', 'auto'],
  ['1234567@', 'email'],
])('"%s" is taken as %s', (contact, kind) => {
  expect(detectInputType(contact)).toBe(kind);
});

test('an undecided contact follows the preferred method', () => {
  expect(
    ([undefined, 'auto', 'phone', 'email'] as const).map((preferred) => detectMethod('player', preferred)),
  ).toEqual(['phone', 'phone', 'phone', 'email']);
  expect(detectMethod('a@b.co', 'phone')).toBe('email');
});

test('contacts come back in the form in which they are typed', () => {
  expect([undefined, '254712345678', '+254712345678', 'a@b.co'].map(restoreContactFormat)).toEqual([
    '',
    '+254712345678',
    '+254712345678',
    'a@b.co',
  ]);
});

test.each([
  ['+254 0712 345 678', '254712345678'],
  ['+254712345678', '254712345678'],
  ['+61 0412 345 678', '61412345678'],
  ['+610610', '61610'],
  ['2345 0', '23450'],
  ['+91 98765 43210', '919876543210'],
  ['0712345678', '0712345678'],
  ['player', ''],
  [undefined, ''],
])('the server gets "%s" as "%s"', (phone, sent) => {
  expect(formatPhoneForApi(phone)).toBe(sent);
});

test('phones of the profile show their "+"', () => {
  expect([null, '254712345678', '+254 712'].map(formatProfilePhone)).toEqual([
    '',
    '+254712345678',
    '+254 712',
  ]);
});

const kenya = { dial_code: '+254', mask: '+254 DDDD DDDDDD' };
const australia = { dial_code: '+61', mask: '+61 DD DDDD DDDD' };
const india = { dial_code: '+91', mask: '+91 DDDDD DDDDD' };

test.each([
  [kenya, '+254712345678', true],
  [kenya, '+2540712345678', true],
  [kenya, '+25471234567', 'invalid'],
  [kenya, '254712345678', 'invalid'],
  [kenya, '712345678', 'invalid'],
  [kenya, '0712-345-678', 'invalid'],
  [australia, '+61412345678', true],
  [australia, '+610412345678', true],
  [australia, '+61512345678', 'invalid'],
  [india, '+91 98765 43210', true],
  [india, '9876543210', 'invalid'],
  [india, '98765432101', 'invalid'],
  [india, 'player', 'invalid'],
  [india, 'player@', 'email'],
  [india, 'player@mail.co', true],
  [india, '', 'required'],
])('%j: "%s" gives %p', (country, value, result) => {
  const errorMessages = { required: 'required', email: 'email', invalid: 'invalid' };
  expect(validateEmailOrPhone({ value, country, errorMessages })).toBe(result);
});
