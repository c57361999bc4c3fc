import { getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { isRecaptchaError } from '@/shared/api/verification/recaptcha';
import { type TextKey, t } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { isRefusal, OfflineError } from './refusal';

/** Texts by error key. A form names its own where a key means something particular there. */
export type FailureTexts = Readonly<Record<string, TextKey>>;

/** The texts for the server's error keys. */
const KNOWN_TEXTS: FailureTexts = {
  [PamGraphQLErrorKey.ALREADY_USED_BY_ANOTHER_USER]: 'errors:alreadyInUse',
  [PamGraphQLErrorKey.CONFIRMATION_CODE_NOT_FOUND]: 'confirmationScreen:codeExpired',
  [PamGraphQLErrorKey.EXCEEDED_CODE_LIMIT]: 'errors:tooManyAttempts',
  [PamGraphQLErrorKey.INCORRECT_CONFIRMATION_CODE]: 'errors:incorrectCode',
  [PamGraphQLErrorKey.INCORRECT_OTP_CODE]: 'errors:incorrectCode',
  [PamGraphQLErrorKey.USER_BLOCKED]: 'errors:userBlocked',
  [PamGraphQLErrorKey.USER_RESTRICTED_DUE_TO_RGP]: 'errors:userRestrictedDueToRgp',
  [PamGraphQLErrorKey.USER_SELF_EXCLUDED]: 'errors:userSelfExclusionIntro',
  [PamGraphQLErrorKey.WRONG_PASSWORD]: 'errors:wrongPass',
};

/** The text for a failure of a known kind or key; undefined for others. */
export function getKnownText(failure: unknown, texts?: FailureTexts): string | undefined {
  if (failure instanceof OfflineError) return t('errors:offline');
  if (isRecaptchaError(failure)) return t('errors:recaptchaFailed');
  const key = getGraphQLErrorKey(failure);
  const text = lookUp(texts ?? {}, key) ?? lookUp(KNOWN_TEXTS, key);
  return text && t(text);
}

/** The server's message to the player. Technical messages of the server or the client are left out. */
export const getServerMessage = (failure: unknown): string | undefined =>
  isRefusal(failure) && failure instanceof Error ? failure.message || undefined : undefined;

/** The text for any failure: that of a known key, else the server's message, else a general one. */
export const getFailureText = (failure: unknown, texts?: FailureTexts): string =>
  getKnownText(failure, texts) ?? getServerMessage(failure) ?? t('errors:smthWentWrong');
