import i18next from 'i18next';
import { PAYMENT_METHODS } from '../../../../sandbox/casino/paymentMethods';
import * as index from '.';
import { getFieldConfig, getFieldFormatter } from '.';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 1, 28, 12) }));

/** The form's message for a value; undefined when it may be sent. */
function faultOf(name: string, value: string, countryCode?: string): string | undefined {
  const { rules } = getFieldConfig(name, { countryCode });
  if (value === '' && rules?.required) return rules.required;
  const answer = rules?.validate?.(value) ?? true;
  return answer === true ? undefined : answer;
}

const REQUIRED = 'Field is required!';
const LETTERS_ONLY = "Allowed: letters, space, -, '";
const STREET_ONLY = "Allowed: letters, numbers, space, -, '";
const SEPARATOR = 'Use only one separator between words';
const address = 'a'.repeat(25);

test.each<[name: string, value: string, country: string | undefined, fault: string | undefined]>([
  ['firstName', '', undefined, REQUIRED],
  ['firstName', '   ', undefined, REQUIRED],
  ['firstName', ' A ', undefined, 'Enter at least 2 characters'],
  ['firstName', 'a'.repeat(51), undefined, 'Use no more than 50 characters'],
  ['firstName', ' Jean-Luc ', undefined, undefined],
  ['lastName', 'O’Neil', undefined, undefined],
  ['lastName', 'Nguyễn', undefined, undefined],
  ['lastName', 'Jose\u0301', undefined, undefined],
  ['lastName', 'दीया मेनन', undefined, undefined],
  ['lastName', '\u0301Jose', undefined, LETTERS_ONLY],
  ['lastName', 'Anna1', undefined, LETTERS_ONLY],
  ['lastName', '-Anna', undefined, 'Start and end with a letter'],
  ['city', 'Mary- Ann', undefined, SEPARATOR],
  ['street', 'Main St. 5', 'PL', undefined],
  ['street', 'Main St', 'PL', 'Field must contain at least one digit'],
  ['street', 'MainSt5', 'PL', 'Field must contain at least one space'],
  ['street', 'Main St', 'RS', undefined],
  ['street', 'Main 5.', 'PL', 'Start and end with a letter or number'],
  ['street', 'Main..St 5', 'PL', SEPARATOR],
  ['street', 'Main, 5', 'PL', STREET_ONLY],
  ['street', 'Main 5\u0301 a', 'PL', STREET_ONLY],
  ['state', 'New South Wales', undefined, undefined],
  ['state', 'Bogotá', undefined, 'Invalid state'],
  ['postcode', '1234', 'KE', 'Must be 5 digits'],
  ['postcode', '00-950', 'PL', undefined],
  ['postcode', '411 001', 'IN', undefined],
  ['postcode', '12345', 'AR', 'Invalid postcode'],
  ['postcode', 'c1234abc', 'AR', undefined],
  ['postcode', '12a', undefined, 'Invalid postcode'],
  ['postcode', '1', undefined, undefined],
  ['dateOfBirth', '28.02.2007', undefined, undefined],
  ['dateOfBirth', '01.03.2007', undefined, 'Must be at least 18 years old'],
  ['dateOfBirth', '28.02.1925', undefined, undefined],
  ['dateOfBirth', '27.02.1925', undefined, 'Invalid date of birth'],
  ['dateOfBirth', '29.02.2001', undefined, 'Invalid date of birth'],
  ['dateOfBirth', '1.1.1990', undefined, 'Invalid date of birth'],
  // Copied text brings blanks that don't break, and marks that nobody sees.
  ['lastName', '\u200fMary\u00a0Ann\u200e', undefined, undefined],
  ['email', '\u200bplayer@mail.co\ufeff', undefined, undefined],
  ['email', 'a@b.c', undefined, 'Enter at least 6 characters'],
  ['email', 'a@b..com', undefined, 'Invalid email'],
  ['email', ' player@demo.test ', undefined, undefined],
  ['accountNumber', '123456789', 'IN', undefined],
  ['accountNumber', '123456789', 'CO', 'Invalid account number'],
  ['accountNumber', '1234 5678 9012 3456 78', 'IN', undefined],
  ['accountNumber', '1234567890123456789', 'IN', 'Invalid account number'],
  ['iban', 'PL12 3456 7890 1234 5678 9012 3456', undefined, undefined],
  ['iban', 'DE12 3456 7890 1234 5678 9012 3456', undefined, 'Invalid IBAN'],
  ['ifscCode', 'ABCDO123456', undefined, 'Invalid IFSC'],
  ['upiId', 'a@b', undefined, 'Invalid UPI ID'],
  ['upiId', 'a.b-c_d@okbank', undefined, undefined],
  ['holderName', "MARY-JANE O'NEIL", undefined, undefined],
  ['holderName', 'ANTONI DĄBROWSKI', 'PL', undefined],
  ['holderName', 'MARY  JANE', undefined, 'Invalid holder name'],
  ['holderName', 'MARYJANE', undefined, 'Invalid holder name'],
  ['cbuCvu', '1'.repeat(23), undefined, 'Invalid CBU/CVU'],
  ['cryptoWalletAddress', `${address}\n`, undefined, undefined],
  ['cryptoWalletAddress', `${address}_a`, undefined, 'Invalid crypto wallet address'],
  ['cryptoWalletAddress', 'a'.repeat(256), undefined, 'Invalid crypto wallet address'],
  ['bank', '', undefined, REQUIRED],
  ['phone', '', undefined, undefined],
])('%s %j in %s: %s', (name, value, country, fault) => {
  expect(faultOf(name, value, country)).toBe(fault);
});

test.each([
  ['dateOfBirth', '1', '1'],
  ['dateOfBirth', '12.', '12'],
  ['dateOfBirth', '123', '12.3'],
  ['dateOfBirth', '12.03.1990', '12.03.1990'],
  ['dateOfBirth', '1991-04-17', '17.04.1991'],
  ['dateOfBirth', '12.03.19901', '12.03.19901'],
  ['iban', 'pl12 3456-7890', 'PL12 3456 7890'],
  ['ifscCode', 'abcd 0123456', 'ABCD0123456'],
  ['cbuCvu', '12-34 56', '123456'],
  // Cut to 22 digits it would be another account.
  ['cvu', '1'.repeat(23), '1'.repeat(23)],
  ['holderName', 'john doe', 'JOHN DOE'],
])('%s lays out %j as %j', (name, typed, shown) => {
  expect(getFieldFormatter(name)?.(typed)).toBe(shown);
});

test('the rules are offered under their 44 names', () => {
  expect(Object.keys(index)).toHaveLength(44);
});

test('the sandbox asks for each of the 26 fields somewhere', () => {
  const methods = Object.values(PAYMENT_METHODS).flatMap(({ deposit, withdrawal }) => [
    ...deposit,
    ...withdrawal,
  ]);
  // The form adds the amount itself.
  const asked = new Set(['amount', ...methods.flatMap(({ fields }) => fields)]);
  expect([...asked].sort()).toEqual([...index.PAYMENT_FIELD_NAMES].sort());
});

test('the whole-text patterns count characters correctly, also outside the basic plane', () => {
  expect(index.NAMES_REGEX.test('A')).toBe(false);
  expect(index.NAMES_REGEX.test('𐐀'.repeat(50))).toBe(true);
  expect(index.NAMES_REGEX.test('𐐀'.repeat(51))).toBe(false);
  expect(index.STREET_REGEX.test('Main .5')).toBe(true);
});

test('a form that renders after a change of language uses the new one', async () => {
  const { language } = i18next;
  await i18next.changeLanguage('pl');
  const required = getFieldConfig('city').rules?.required;
  await i18next.changeLanguage(language);
  expect(required).not.toBe(REQUIRED);
});
