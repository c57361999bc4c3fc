import { type ContactFieldMode, formatPhoneForApi } from '@/shared/lib/contact';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { editContact, isPhoneComplete, shownText, toFormValue } from './contactEntry';

const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
const kenya = phoneMaskConfigOf({ code: '+254', iso: 'KE' });
const unknown = phoneMaskConfigOf(undefined);

/** Somebody's number in each market, and in how many ways people write it. */
const numbers = [
  ['IN', '+91', '99999-99999', '9000000001'],
  ['IN', '+91', '99999-99999', '9190000000'],
  ['KE', '+254', '9999-99999', '712345678'],
  ['NG', '+234', '999-999-9999', '8031234567'],
  ['AU', '+61', '9-9999-9999', '412345678'],
  ['PL', '+48', '999-999-999', '601234567'],
  ['AR', '+54', '99-9999-9999', '1123456789'],
  ['CO', '+57', '999-999-9999', '3001234567'],
  ['RS', '+381', '99-999-9999', '641234567'],
] as const;

describe.each(numbers)('in %s the number %s %s%s', (iso, code, mask, national) => {
  const phone = phoneMaskConfigOf({ iso, code, mask });
  const inGroups = `${national.slice(0, 2)} ${national.slice(2, 5)}-${national.slice(5)}`;
  const hasTrunkZero = !['PL', 'CO'].includes(iso);
  const ways = [
    national,
    inGroups,
    code + national,
    `${code} ${inGroups}`,
    `${code.slice(1)}${national}`,
    `00${code.slice(1)} ${inGroups}`,
    ...(hasTrunkZero ? [`0${national}`, `${code} (0)${national}`] : []),
  ];

  test.each(['phone', 'auto'] as const)('means the same typed or pasted into a field for %s', (mode) => {
    const typeInto = (text: string) => {
      let state = { value: '', isDialCodeOpen: false };
      for (const key of text)
        state = editContact(
          shownText(state.value, mode, phone, state.isDialCodeOpen) + key,
          state.value,
          mode,
          phone,
        );
      return state.value;
    };
    // Between the digits of an address a hyphen is a letter of its own.
    const typed = ways.filter((way) => mode === 'phone' || !/[-()]/.test(way)).map(typeInto);
    const pasted = ways.map((way) => editContact(way, '', mode, phone).value);
    const right = code.slice(1) + national;
    expect([...typed, ...pasted].map(formatPhoneForApi).filter((sent) => sent !== right)).toEqual([]);
    expect([...typed, ...pasted].every((value) => isPhoneComplete(value, phone))).toBe(true);
  });

  test('is refused with a digit more or less', () => {
    for (const wrong of [national.slice(1), `${national}5`, `00${national}`])
      expect(isPhoneComplete(editContact(wrong, '', 'phone', phone).value, phone)).toBe(false);
  });
});

/** The field after the player changed its text, as "value | shown text". */
function edit(text: string, value: string, mode: ContactFieldMode, phone = india): string {
  const next = editContact(text, value, mode, phone);
  return `${next.value} | ${shownText(next.value, mode, phone, next.isDialCodeOpen)}`;
}

test.each([
  // The phone field.
  ['phone', '+91 9', '', '+919 | +91 9'],
  ['phone', '+91 98765 432101', '+919876543210', '+9198765432101 | +91 98765432101'],
  ['phone', '+91 ', '+919', ' | +91 '],
  ['phone', '+91', '', ' | +91 '],
  ['phone', '91 98765', '+9198765', '+919198765 | +91 91987 65'],
  ['phone', '919876543210', '', '+919876543210 | +91 98765 43210'],
  ['phone', '919876543210', '+911111111111', '+919876543210 | +91 98765 43210'],
  ['phone', '9198765432', '', '+919198765432 | +91 91987 65432'],
  ['phone', '+91-98765-43210', '', '+919876543210 | +91 98765 43210'],
  // The e-mail field.
  ['email', '\u200bplayer @mail.co ', '', 'player@mail.co | player@mail.co'],
  // An address that lost a letter would be somebody else's.
  ['email', 'plöyer@mail.co', '', 'plöyer@mail.co | plöyer@mail.co'],
  ['auto', 'Player <a@mail.co>', '', 'Player<a@mail.co> | Player<a@mail.co>'],
  ['email', '1234567', '', '1234567 | 1234567'],
  // The field for either.
  ['auto', '9', '', '+919 | +91 9'],
  ['auto', '+', '', ' | +91 '],
  ['auto', '+91 a', '', 'a | a'],
  ['auto', '+91 98765 432101', '+919876543210', '98765432101 | 98765432101'],
  ['auto', '9876543210', '98765432101', '+919876543210 | +91 98765 43210'],
  ['auto', '+91 9876a', '+919876', '9876a | 9876a'],
  ['auto', '+91 9876@', '+919876', '9876@ | 9876@'],
  ['auto', '123', 'a123', '+91123 | +91 123'],
  ['auto', '+91', '+919', ' | '],
  ['auto', '+919876543210', '', '+919876543210 | +91 98765 43210'],
  ['auto', 'ö', '', 'ö | ö'],
  // Another country's number.
  ['phone', '+91 +65 8123 4567', '', '+6581234567 | +6581234567'],
  ['auto', '+65 8123 4567', '', '+6581234567 | +6581234567'],
] as const)('%s field: "%s" over "%s" gives "%s"', (mode, text, value, result) => {
  expect(edit(text, value, mode)).toBe(result);
});

test('a Kenyan number may keep its leading 0', () => {
  expect(edit('0712345678', '', 'auto', kenya)).toBe('+2540712345678 | +254 0712 345678');
  expect(edit('712345678', '', 'phone', kenya)).toBe('+254712345678 | +254 7123 45678');
});

test('before the configuration arrives a phone field stays empty and a field for either takes plain digits', () => {
  expect(edit('+91 9', '', 'phone', unknown)).toBe(' | +91 ');
  expect(edit('98', '', 'auto', unknown)).toBe('98 | 98');
});

test.each([
  ['auto', '9876543210', india, '+919876543210'],
  ['phone', '919876543210', india, '+919876543210'],
  ['phone', '9876543210', unknown, '9876543210'],
  ['auto', '98765432101', india, '98765432101'],
  ['email', '9876543210', india, '9876543210'],
] as const)('%s field: the form’s own value "%s" is held as it is shown', (mode, value, phone, held) => {
  expect(toFormValue(value, mode, phone)).toBe(held);
});
