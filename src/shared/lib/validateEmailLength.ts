import { t } from '@/shared/i18n';

/** The message for an e-mail address that is too short or too long, else undefined. */
export function validateEmailLength(email: string): string | undefined {
  if (email.length < 6) return t('withdrawalRequestScreen:errors.email.minLength');
  if (email.length > 256) return t('withdrawalRequestScreen:errors.email.maxLength');
  return undefined;
}
