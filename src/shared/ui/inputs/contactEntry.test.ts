import type { TFunction } from '@/shared/i18n';
import { type ContactFieldMode, formatPhoneForApi } from '@/shared/lib/contact';
import { phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { editContact, shownText, toFormValue } from './contactEntry';
import { contactRules } from './contactRules';

const india = phoneMaskConfigOf({ code: '+91', mask: '99999-99999', iso: 'IN' });
const kenya = phoneMaskConfigOf({ code: '+254', iso: 'KE' });
const unknown = phoneMaskConfigOf(undefined);
const t = ((key: string) => key) as TFunction<'contactInput'>;

/** A number in each market, and how people there write it. */
const numbers = [
  ['IN', '+91', '99999-99999', '9876543210', ['98765-43210', '098765 43210', '(+91) 98765 43210']],
  ['IN', '+91', '99999-99999', '9190000000', ['91900 00000', '91 91900-00000']],
  ['KE', '+254', '9999-99999', '712345678', ['0712 345 678', '0712-345-678', '+254 (0)712 345678']],
  ['NG', '+234', '999-999-9999', '8031234999', ['0803-123-4999', '(0803) 123 4999', '234-803-123-4999']],
  ['AU', '+61', '9-9999-9999', '412345678', ['0412 345 678', '04-1234-5678', '+61 (0)412 345 678']],
  ['PL', '+48', '999-999-999', '601234567', ['601-234-567', '601.234.567', '601 23 45 67']],
  ['AR', '+54', '99-9999-9999', '1123456789', ['011 2345-6789', '(11) 2345-6789', '+54 9 11 2345-6789']],
  ['CO', '+57', '999-999-9999', '3101234567', ['310-123-4567', '310 1234567', '(310) 123-4567']],
  ['RS', '+381', '99-999-9999', '641234567', ['064/123-4567', '064 123 45 67', '+381 (0)64 1234567']],
] as const;

/** The result of typing into an empty field, key by key. */
function typeInto(text: string, mode: ContactFieldMode, phone = india): string {
  let typed = '';
  for (const key of text) typed = editContact(shownText(typed, mode, phone) + key, typed, mode, phone);
  return typed;
}

describe.each(numbers)('in %s', (iso, code, mask, national, ways) => {
  const phone = phoneMaskConfigOf({ iso, code, mask });
  const dialCode = code.slice(1);
  const inGroups = `${national.slice(0, 2)} ${national.slice(2, 5)}-${national.slice(5)}`;
  const written = [
    ...ways,
    national,
    code + national,
    dialCode + national,
    ...[code, `${code}-`, dialCode, `00${dialCode}`].map((prefix) => `${prefix} ${inGroups}`),
  ];

  /** Who gets the code for a typed text, and for the same text pasted: the contact, or nobody after an error. */
  const sendTo = (text: string, mode: ContactFieldMode) =>
    [typeInto(text, mode, phone), editContact(text, '', mode, phone)].map((typed) => {
      const value = toFormValue(typed, mode, phone);
      const answer = value && contactRules(t, mode, phone).validate(value);
      if (answer !== true) return 'nobody';
      return value.includes('@') ? value : formatPhoneForApi(value);
    });

  test.each(['phone', 'auto'] as const)('a field for %s takes a number however it is written', (mode) => {
    const sent = written.map((way) => [way, ...sendTo(way, mode)]);
    expect(sent).toEqual(written.map((way) => [way, dialCode + national, dialCode + national]));
  });

  test.each(['phone', 'auto'] as const)('a field for %s refuses it with a digit more or less', (mode) => {
    const wrong = written.flatMap((way) => [way.slice(0, -1), `${way}5`]);
    expect(wrong.filter((way) => sendTo(way, mode).join() !== 'nobody,nobody')).toEqual([]);
  });

  test('an e-mail address keeps all digits and hyphens before its first letter', () => {
    const addresses = [...written, `0${national}`, `${inGroups}-x`, '1-2', '00'].map(
      (start) => `${start.replace(/[^0-9x.-]/g, '')}@mail.co`,
    );
    expect(addresses.map((address) => sendTo(address, 'auto'))).toEqual(
      addresses.map((address) => [address, address]),
    );
  });
});

/** On a slow phone up to `late` keys come before the field shows what the earlier ones made. "<" deletes one. */
function typeFast(keys: string, late: number): string {
  let [typed, field] = ['', ''];
  [...keys].forEach((key, index) => {
    const left = field;
    if (index % (late + 1) === 0) field = shownText(typed, 'auto', india);
    field = key === '<' ? field.slice(0, -1) : field + key;
    typed = editContact(field, typed, 'auto', india, left);
  });
  return typed;
}

test.each([
  ['2fast@mail.co', '2fast@mail.co'],
  ['98765@max<il.co', '98765@mail.co'],
  ['09876543210@mail.co', '09876543210@mail.co'],
])('%s stays whole when its keys come before the phone mask has gone', (keys, address) => {
  expect([0, 1, 2, 3, 99].map((late) => typeFast(keys, late))).toEqual(Array(5).fill(address));
});

/** The field after an edit, as "the form's value | shown text". */
function edit(text: string, typed: string, mode: ContactFieldMode, phone = india): string {
  const next = editContact(text, typed, mode, phone);
  return `${toFormValue(next, mode, phone)} | ${shownText(next, mode, phone)}`;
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
  ['phone', '+91 Tel: 98765-43210.', '', '+919876543210 | +91 98765 43210'],
  ['phone', '98765O43210', '+911', '+911 | +91 1'],
  ['phone', '+91 9876543210@mail.co', '', ' | +91 '],
  // The e-mail field.
  ['email', '\u200bplayer @mail.co ', '', 'player@mail.co | player@mail.co'],
  // Without one of its letters the address could be another person's.
  ['email', 'plöyer@mail.co', '', 'plöyer@mail.co | plöyer@mail.co'],
  ['auto', 'Player <a@mail.co>', '', 'Player<a@mail.co> | Player<a@mail.co>'],
  ['email', '1234567', '', '1234567 | 1234567'],
  ['email', '+', '', '+ | +'],
  // The field for either.
  ['auto', '9', '', '+919 | +91 9'],
  ['auto', '+', '', ' | +91 '],
  ['auto', '+91 a', '+', 'a | a'],
  ['auto', '+91 98765 432101', '+919876543210', '+9198765432101 | +9198765432101'],
  ['auto', '9876543210', '98765432101', '+919876543210 | +91 98765 43210'],
  ['auto', '+91 9876a', '9876', '9876a | 9876a'],
  ['auto', '+91 98a76', '9876', '98a76 | 98a76'],
  ['auto', '+91 98765 43210@', '0-9876543210', '0-9876543210@ | 0-9876543210@'],
  ['auto', '+91 98765 4321', '0-9876543210', '0-987654321 | 0-987654321'],
  ['auto', '123', 'a123', '+91123 | +91 123'],
  ['auto', '+91 ', '+919', ' | '],
  ['auto', '+91', '+91', ' | '],
  ['auto', '+919876543210', '', '+919876543210 | +91 98765 43210'],
  ['auto', 'ö', '', 'ö | ö'],
  // Another country's number.
  ['phone', '+91 +65 8123 4567', '', '+6581234567 | +6581234567'],
  ['auto', '+65 8123 4567', '', '+6581234567 | +6581234567'],
] as const)('%s field: "%s" over "%s" gives "%s"', (mode, text, value, result) => {
  expect(edit(text, value, mode)).toBe(result);
});

test.each(['phone', 'auto'] as const)(
  'in a field for %s the dial code may be typed again, or not',
  (mode) => {
    const shown = (text: string) =>
      [...text].map((_, end) => shownText(typeInto(text.slice(0, end + 1), mode), mode, india));
    expect(shown('+91 98')).toEqual(['+91 ', '+91 9', '+91 ', '+91 ', '+91 9', '+91 98']);
    expect(shown('+98')).toEqual(['+91 ', '+91 9', '+91 98']);
    // Two digits are missing, and those of the dial code do not stand in for them.
    expect(toFormValue(typeInto('+91 98765 432', mode), mode, india)).toBe('+9198765432');
  },
);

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
] as const)(
  '%s field: the form’s own value "%s" is converted to what is shown',
  (mode, value, phone, held) => {
    expect(toFormValue(value, mode, phone)).toBe(held);
  },
);
