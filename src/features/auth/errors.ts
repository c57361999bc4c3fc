/**
 * Errors of sign-in, registration and code requests, on top of the texts in `shared/submission`. The `is…Error` checks
 * look at all errors of a failure, the texts at the first one.
 */
import { getGraphQLErrorKey, hasAnyErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { isRecaptchaError } from '@/shared/api/verification/recaptcha';
import { t } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import {
  type FailureTexts,
  getFailureText,
  getKnownText,
  getServerMessage,
  RefusedError,
} from '@/shared/submission';

/**
 * Markers in an error state that are shown as panels: a contact that already has an account, and a self-exclusion.
 */
export const REGISTRATION_CONTACT_COLLISION_ERROR = 'registration.contact_collision';
export const SELF_EXCLUSION_ERROR = PamGraphQLErrorKey.USER_SELF_EXCLUDED;

export const isExistingUserError = hasAnyErrorKey(PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER);
export const isContactCollisionError = hasAnyErrorKey(
  PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER,
  PamGraphQLErrorKey.CONTACT_IN_HISTORY,
);
export const isWrongPasswordError = hasAnyErrorKey(PamGraphQLErrorKey.WRONG_PASSWORD);
export const isExceededCodeLimitError = hasAnyErrorKey(PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT);
export const isIncorrectCodeError = hasAnyErrorKey(
  PamGraphQLErrorKey.INCORRECT_CONFIRMATION_CODE,
  PamGraphQLErrorKey.INCORRECT_OTP_CODE,
);

/** Don't reveal to someone without the password whether the account exists. */
const LOGIN_TEXTS: FailureTexts = {
  [PamGraphQLErrorKey.USER_NOT_FOUND]: 'errors:incorrectCredentials',
  [PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER]: 'errors:incorrectCredentials',
  [PamGraphQLErrorKey.CONTACT_IN_HISTORY]: 'errors:incorrectCredentials',
  [PamGraphQLErrorKey.WRONG_PASSWORD]: 'errors:incorrectCredentials',
};

const getRefusalMessage = (failure: unknown): string | undefined =>
  failure instanceof RefusedError ? failure.message || undefined : undefined;

/** The text for a failed password sign-in or request of a login code, or the marker of a self-exclusion. */
export function mapLoginError(failure: unknown): string {
  if (getGraphQLErrorKey(failure) === SELF_EXCLUSION_ERROR) return SELF_EXCLUSION_ERROR;
  return getKnownText(failure, LOGIN_TEXTS) ?? (getRefusalMessage(failure) || t('errors:smthWentWrong'));
}

/** The text or marker for a failed registration; undefined for a failure without a text of its own. */
export function mapRegistrationError(failure: unknown): string | undefined {
  const key = getGraphQLErrorKey(failure);
  if (key === SELF_EXCLUSION_ERROR) return key;
  if (isRecaptchaError(failure)) return t('errors:recaptchaFailed');
  if (isExceededCodeLimitError(failure)) return t('errors:tooManyAttempts');
  if (key === PamGraphQLErrorKey.USER_NOT_FOUND) return t('errors:incorrectCredentials');
  // Don't reveal to someone without the password that the contact has an account.
  if (isContactCollisionError(failure) || isWrongPasswordError(failure)) {
    return REGISTRATION_CONTACT_COLLISION_ERROR;
  }
  return getRefusalMessage(failure);
}

/** The text for a refused code, or the marker of a self-exclusion. */
export function mapCodeError(failure: unknown): string {
  if (isIncorrectCodeError(failure)) return t('errors:incorrectCode');
  if (getGraphQLErrorKey(failure) === SELF_EXCLUSION_ERROR) return SELF_EXCLUSION_ERROR;
  return getFailureText(failure);
}

/** The text for a failed request of a code that resets a password. Some reasons come as a message only. */
export function mapSendConfirmationError(failure: unknown, method: ContactMethod): string {
  const notFound =
    method === 'email'
      ? 'authScreen:passwordRecovery.accountNotFoundEmail'
      : 'authScreen:passwordRecovery.accountNotFoundNumber';
  const tooMany = 'authScreen:passwordRecovery.tooManyAttempts';
  const message = failure instanceof Error ? failure.message : '';
  if (/user not found/i.test(message)) return t(notFound);
  if (/^too many/i.test(message)) return t(tooMany);
  const known = getKnownText(failure, {
    [PamGraphQLErrorKey.USER_NOT_FOUND]: notFound,
    [PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT]: tooMany,
  });
  return known ?? getServerMessage(failure) ?? t('authScreen:smthWentWrong');
}
