import { sendFirebaseLoginSubmitEvent } from '@/shared/analytics';
import { LoginWithOtpDocument } from '../api/signIn.federated';
import type { Contact } from '../contact';
import { mapLoginError } from '../errors';
import { usePostAuthSuccess } from '../postAuth';
import { signInWithCode, signInWithPassword } from '../signIn';
import { useAuthAttempt } from '../useAuthAttempt';
import type { OtpRequest } from '../useRequestOtp';

/** Signing in by password or by code. */
export function useLogin() {
  const attempt = useAuthAttempt();
  const { handlePostAuthSuccess } = usePostAuthSuccess();
  const { submit, askForCode, showError } = attempt;

  return {
    ...attempt,

    loginUser: (contact: Contact, password: string) =>
      submit(contact, async () => {
        sendFirebaseLoginSubmitEvent();
        try {
          const tokens = await signInWithPassword(contact, password);
          if (tokens) await handlePostAuthSuccess({ ...tokens, isLogin: true });
          else await askForCode({ ...contact, isLogin: true }, password);
        } catch (failure) {
          showError(mapLoginError(failure), failure);
        }
      }),

    sendLoginOtpCode: (contact: Contact) =>
      submit(contact, async () => {
        sendFirebaseLoginSubmitEvent();
        try {
          await askForCode({ ...contact, isLogin: true });
        } catch (failure) {
          showError(mapLoginError(failure), failure, null);
        }
      }),

    /** Rejects with the text that the code step shows. */
    verifyOtpAndLogin: (request: OtpRequest, code: string) =>
      attempt.submitCode(request, async () => {
        const password = attempt.getMigratedPassword(request.source);
        const tokens = await signInWithCode(LoginWithOtpDocument, request, code, password);
        await handlePostAuthSuccess({ ...tokens, isLogin: true });
      }),
  };
}
