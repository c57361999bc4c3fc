import { type SelfExclusionDetails, SelfExclusionErrorBlock } from '@/entities/profile';
import { t } from '@/shared/i18n';
import { ErrorBlock } from '@/shared/ui';
import { SELF_EXCLUSION_ERROR } from '../errors';

type Props = {
  error: string | undefined;
  selfExclusionDetails: SelfExclusionDetails | null;
  /** Whether support is offered with the errors that it can help with. */
  contactSupport?: boolean;
};

/** Support can do nothing about these. */
const isHelpless = (text: string): boolean =>
  [t('errors:smthWentWrong'), t('errors:userNotFoundEmail'), t('errors:userNotFoundPhone')].includes(text);

/** Why the sign-in or registration failed, in place of a form's error line. */
export function AuthErrorBlock({ error, selfExclusionDetails, contactSupport = true }: Props) {
  if (!error) return null;
  if (error === SELF_EXCLUSION_ERROR) return <SelfExclusionErrorBlock details={selfExclusionDetails} />;
  return <ErrorBlock text={error} contactSupport={contactSupport && !isHelpless(error)} />;
}
