import { CombinedGraphQLErrors } from '@apollo/client';
import { PamGraphQLErrorKey } from '@/shared/api';
import { RefusedError } from '@/shared/submission';
import {
  isContactCollisionError,
  isExistingUserError,
  isIncorrectCodeError,
  mapLoginError,
  mapSendConfirmationError,
} from './errors';

const failure = (keys: string[], message = 'No') =>
  new CombinedGraphQLErrors({ errors: keys.map((key) => ({ message, extensions: { key } })) });
const lostNetwork = new TypeError('Network request failed');
const { USER_BLOCKED, ALREADY_USED_BY_ANOTHER_USER, INCORRECT_OTP_CODE, USER_SELF_EXCLUDED } =
  PamGraphQLErrorKey;

test('the checks consider every error, the text follows the first', () => {
  const mixed = failure([USER_BLOCKED, ALREADY_USED_BY_ANOTHER_USER, INCORRECT_OTP_CODE]);
  const questions = [isExistingUserError, isContactCollisionError, isIncorrectCodeError];
  expect(questions.map((ask) => ask(mixed))).toEqual([true, true, true]);
  expect(questions.map((ask) => ask(lostNetwork))).toEqual([false, false, false]);
  expect(mapLoginError(mixed)).toBe('Your account is currently unavailable.');
});

test.each([
  [failure([PamGraphQLErrorKey.WRONG_PASSWORD]), 'Incorrect credentials.'],
  [failure(['pam.errors.recaptcha_failed']), expect.stringContaining('Security check failed.')],
  [failure([USER_SELF_EXCLUDED]), USER_SELF_EXCLUDED],
  [failure(['pam.errors.new']), 'Something went wrong. Please, try again later'],
  [lostNetwork, 'Something went wrong. Please, try again later'],
  [new RefusedError('Closed today'), 'Closed today'],
])('a sign-in that failed with %p', (reason, text) => {
  expect(mapLoginError(reason)).toEqual(text);
});

test.each([
  [failure(['x'], 'USER NOT FOUND'), 'email', 'Account with this email not found'],
  [failure([''], 'USER NOT FOUND'), 'phone', 'Account with this number not found'],
  [failure(['x'], 'Too many requests'), 'phone', expect.stringContaining('Too many registration attempts')],
  [failure(['x'], 'Closed today'), 'phone', 'Closed today'],
  [failure(['pam.errors.recaptcha_required']), 'phone', expect.stringContaining('Security check failed.')],
  [lostNetwork, 'phone', 'Something went wrong'],
  ['thrown text', 'phone', 'Something went wrong'],
] as const)('a code that was not sent because of %p', (reason, method, text) => {
  expect(mapSendConfirmationError(reason, method)).toEqual(text);
});
