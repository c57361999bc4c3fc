/**
 * How failed sign-ins, registrations and code requests are told apart and worded. The questions look at every error of
 * a failure; the texts follow the first one.
 */
import { getErrorExtension, getGraphQLErrorKey, getGraphQLErrors, PamGraphQLErrorKey } from '@/shared/api';
import { isRecaptchaError } from '@/shared/api/verification/recaptcha';
import { type TextKey, t } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';

/** Stand in an error state for a panel: a contact that has an account already, and a player's own exclusion. */
export const REGISTRATION_CONTACT_COLLISION_ERROR = 'registration.contact_collision';
export const SELF_EXCLUSION_ERROR = PamGraphQLErrorKey.USER_SELF_EXCLUDED;

const hasAnyKey =
  (...keys: unknown[]) =>
  (failure: unknown): boolean =>
    getGraphQLErrors(failure).some((error) => keys.includes(getErrorExtension(error, 'key')));

export const isExistingUserError = hasAnyKey(PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER);
export const isContactCollisionError = hasAnyKey(
  PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER,
  PamGraphQLErrorKey.CONTACT_IN_HISTORY,
);
export const isWrongPasswordError = hasAnyKey(PamGraphQLErrorKey.WRONG_PASSWORD);
export const isExceededCodeLimitError = hasAnyKey(PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT);
export const isIncorrectCodeError = hasAnyKey(
  PamGraphQLErrorKey.INCORRECT_CONFIRMATION_CODE,
  PamGraphQLErrorKey.INCORRECT_OTP_CODE,
);

/** The server answered without an error and yet refused, with or without a word for the player. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

type Answer =
  | { success?: boolean | null; message?: string | null; error?: { message?: string | null } | null }
  | null
  | undefined;

/** Only a plain false is a refusal: not every operation tells of its success. */
export function assertAccepted(answer: Answer): void {
  if (answer?.success === false) throw new RefusedError(answer.message || answer.error?.message || '');
}

/**
 * Whether the server said no to what the player entered. Whatever else failed, a lost connection or the bot check, may
 * work at the next press.
 */
export const isRefusal = (failure: unknown): boolean =>
  failure instanceof RefusedError || (getGraphQLErrors(failure).length > 0 && !isRecaptchaError(failure));

/** What the server has to say to the player. The client's own words for a lost connection are none of his language. */
export const getServerMessage = (failure: unknown): string | undefined =>
  isRefusal(failure) && failure instanceof Error ? failure.message || undefined : undefined;

const LOGIN_TEXTS = new Map<string | undefined, TextKey>([
  [PamGraphQLErrorKey.USER_NOT_FOUND, 'errors:incorrectCredentials'],
  [PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER, 'errors:incorrectCredentials'],
  [PamGraphQLErrorKey.CONTACT_IN_HISTORY, 'errors:incorrectCredentials'],
  [PamGraphQLErrorKey.WRONG_PASSWORD, 'errors:incorrectCredentials'],
  [PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT, 'errors:tooManyAttempts'],
  [PamGraphQLErrorKey.USER_BLOCKED, 'errors:userBlocked'],
  [PamGraphQLErrorKey.USER_RESTRICTED_DUE_TO_RGP, 'errors:userRestrictedDueToRgp'],
]);

/** The text for a failed password sign-in or request of a login code, or the marker of a self-exclusion. */
export function mapLoginError(failure: unknown): string {
  const key = getGraphQLErrorKey(failure);
  if (key === SELF_EXCLUSION_ERROR) return key;
  if (isRecaptchaError(failure)) return t('errors:recaptchaFailed');
  const text = LOGIN_TEXTS.get(key);
  if (text) return t(text);
  return (failure instanceof RefusedError && failure.message) || t('errors:smthWentWrong');
}

/** The text or marker for a failed registration; nothing when there is nothing particular to tell. */
export function mapRegistrationError(failure: unknown): string | undefined {
  const key = getGraphQLErrorKey(failure);
  if (key === SELF_EXCLUSION_ERROR) return key;
  if (isRecaptchaError(failure)) return t('errors:recaptchaFailed');
  if (isExceededCodeLimitError(failure)) return t('errors:tooManyAttempts');
  if (key === PamGraphQLErrorKey.USER_NOT_FOUND) return t('errors:incorrectCredentials');
  // Whoever does not know the password is not told that the contact has an account.
  if (isContactCollisionError(failure) || isWrongPasswordError(failure)) {
    return REGISTRATION_CONTACT_COLLISION_ERROR;
  }
  return failure instanceof RefusedError ? failure.message || undefined : undefined;
}

/** The text for a refused code, or the marker of a self-exclusion. */
export function mapCodeError(failure: unknown): string {
  if (isIncorrectCodeError(failure)) return t('errors:incorrectCode');
  const key = getGraphQLErrorKey(failure);
  if (key === SELF_EXCLUSION_ERROR) return key;
  if (key === PamGraphQLErrorKey.USER_BLOCKED) return t('errors:userBlocked');
  if (key === PamGraphQLErrorKey.USER_RESTRICTED_DUE_TO_RGP) return t('errors:userRestrictedDueToRgp');
  return getServerMessage(failure) ?? t('errors:smthWentWrong');
}

/** The text for a failed request of a code that resets a password. */
export function mapSendConfirmationError(failure: unknown, method: ContactMethod): string {
  if (isRecaptchaError(failure)) return t('errors:recaptchaFailed');
  const message = getServerMessage(failure) ?? t('authScreen:smthWentWrong');
  if (/user not found/i.test(message)) {
    return t(
      method === 'email'
        ? 'authScreen:passwordRecovery.accountNotFoundEmail'
        : 'authScreen:passwordRecovery.accountNotFoundNumber',
    );
  }
  return /^too many/i.test(message) ? t('authScreen:passwordRecovery.tooManyAttempts') : message;
}
