import { apolloClient } from '@/shared/api';
import type { OtpDeliveryMethod } from '@/shared/api/federated';
import { useVerifiedOperation } from '@/shared/api/verification/verified-operation';
import { t } from '@/shared/i18n';
import { network } from '@/shared/platform/network';
import { assertAccepted, OfflineError, RefusedError } from '@/shared/submission';
import {
  CompleteResetPasswordCodeDocument,
  ResetPasswordCodeDocument,
} from '../api/passwordRecovery.federated';
import type { Contact } from '../contact';

/** The server requires both; the one that the player has not given is empty. */
const contactsOf = ({ method, source }: Contact) => ({ email: '', phone: '', [method]: source });

/** Requests a code that resets a password, with proof of a real player's phone. */
export function useRequestResetCode() {
  const runVerified = useVerifiedOperation();
  return (contact: Contact, deliveryMethod: OtpDeliveryMethod | undefined): Promise<void> =>
    runVerified('reset_password', async ({ recaptchaToken, context }) => {
      const { data } = await apolloClient.mutate({
        mutation: ResetPasswordCodeDocument,
        variables: { ...contactsOf(contact), recaptchaToken, deliveryMethod },
        context,
      });
      assertAccepted(data?.resetPasswordCode);
    });
}

export async function resetPassword(contact: Contact, code: string, password: string): Promise<void> {
  if (await network.isCutOff()) throw new OfflineError();
  const { data } = await apolloClient.mutate({
    mutation: CompleteResetPasswordCodeDocument,
    variables: { ...contactsOf(contact), code, password },
  });
  // A refusal without a reason is about the code.
  if (data?.completeResetPassword?.success === false) throw new RefusedError(t('errors:incorrectCode'));
}
