import { getFixedT } from 'i18next';
import '@/shared/i18n';
import { type PasswordPolicy, validatePassword } from './passwordPolicy';
import { validateEmail } from './validateEmail';

const translate = getFixedT('en', 'passwordInput');

test.each<[string, PasswordPolicy | undefined, string | undefined]>([
  ['', undefined, undefined],
  ['12345678', undefined, 'A letter is required'],
  ['abcdefgh', undefined, 'A number is required'],
  ['a1', undefined, 'At least 8 characters'],
  [`${'a'.repeat(24)}1`, undefined, 'Maximum 24 characters'],
  ['пароль12', undefined, undefined],
  ['abcdefg٣', undefined, 'A number is required'],
  ['abcdef', { minPasswordLength: 6, requireNumber: false, requireAnyLetter: null }, undefined],
  ['a', { minPasswordLength: 0, requireNumber: false }, undefined],
  ['a', { minPasswordLength: 5, maxPasswordLength: 1 }, 'At least 5 characters'],
  ['abcdefg1', { requireUppercaseLetter: true }, 'An uppercase letter is required'],
  ['ǅǅǅǅǅǅǅ1', { requireUppercaseLetter: true }, 'An uppercase letter is required'],
  ['ABCDEFG1', { requireLowercaseLetter: true }, 'A lowercase letter is required'],
  ['abcdef 1€', { requireSpecialCharacter: true }, 'A special character is required'],
  ['abcdef1_', { requireSpecialCharacter: true }, undefined],
  ['😀😀😀😀', { requireAnyLetter: false, requireNumber: false }, undefined],
])('password "%s" under %j', (password, policy, message) => {
  expect(validatePassword(translate, password, undefined, false, policy, true)).toBe(message);
});

test('a repeated password is only compared with the new one; without checks everything passes', () => {
  const watch = () => 'a';
  expect(validatePassword(translate, 'a', watch, true, null, true)).toBeUndefined();
  expect(validatePassword(translate, 'A', watch, true, null, true)).toBe('Passwords must match');
  expect(validatePassword(translate, 'A', watch, true, null, false)).toBeUndefined();
});

test.each([
  ['', true],
  ['a@b.co', true],
  ['First.Last_x+y-z@mail-1.example.COM', true],
  ['a@b.c', false],
  ['a@b', false],
  ['a..b@mail.co', false],
  ['a@mail..co', false],
  ['.a@mail.co', false],
  ['a+@mail.co', false],
  ['a@-mail.co', false],
  ['a@mail-.co', false],
  ['a@mail.c0', false],
  [' a@mail.co', false],
  ['a@mail.co ', false],
  ['a@mail.co\n', false],
])('address "%s" is well formed: %p', (address, isWellFormed) => {
  expect(validateEmail(address, 'malformed')).toBe(isWellFormed ? undefined : 'malformed');
});

test('a malformed address has a message even when the caller gives none', () => {
  expect(validateEmail('a', '')).toBe('Некорректный формат email адреса');
});
