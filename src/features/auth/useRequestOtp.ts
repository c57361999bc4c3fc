import { useDefaultOtpDeliveryMethod } from '@/entities/app-config';
import { apolloClient } from '@/shared/api';
import type { OtpDeliveryMethod } from '@/shared/api/federated';
import { useVerifiedOperation } from '@/shared/api/verification/verified-operation';
import { assertAccepted } from '@/shared/submission';
import { RequestRegistrationOtpDocument } from './api/registration.federated';
import { RequestLoginOtpDocument } from './api/signIn.federated';
import type { Contact } from './contact';

/** A code for signing in, or for a new account. */
export type OtpRequest = Contact & { isLogin: boolean };

/** Requests a one-time code, with proof of a real player's phone. */
export function useRequestOtp() {
  const runVerified = useVerifiedOperation();
  const defaultDeliveryMethod = useDefaultOtpDeliveryMethod();

  return (
    { method, source, isLogin }: OtpRequest,
    deliveryMethod: OtpDeliveryMethod | undefined = defaultDeliveryMethod(method),
  ): Promise<void> =>
    runVerified(isLogin ? 'login_otp' : 'registration_otp', async ({ recaptchaToken, context }) => {
      const request = {
        variables: { contact: { type: method, value: source }, recaptchaToken, deliveryMethod },
        context,
      };
      if (isLogin) {
        const { data } = await apolloClient.mutate({ mutation: RequestLoginOtpDocument, ...request });
        assertAccepted(data?.requestLoginOtp);
      } else {
        const { data } = await apolloClient.mutate({ mutation: RequestRegistrationOtpDocument, ...request });
        assertAccepted(data?.requestRegistrationOtp);
      }
    });
}
