import { useState } from 'react';
import {
  sendAppMetricaRegistrationStartEvent,
  sendFirebaseRegistrationStep1SubmitEvent,
  sendFirebaseRegistrationVerifySmsClickEvent,
  sendFirebaseRegistrationVerifySmsSuccessEvent,
} from '@/shared/analytics';
import { type TextKey, t } from '@/shared/i18n';
import { errorReporting } from '@/shared/platform/errorReporting';
import { RefusedError } from '@/shared/submission';
import { showToastSuccess } from '@/shared/ui';
import { AuthWithOtpDocument } from '../api/registration.federated';
import {
  isContactCollisionError,
  isExistingUserError,
  isWrongPasswordError,
  mapRegistrationError,
  REGISTRATION_CONTACT_COLLISION_ERROR,
} from '../errors';
import { usePostAuthSuccess } from '../postAuth';
import { readTokens, signInWithCode, signInWithPassword } from '../signIn';
import { useAuthAttempt } from '../useAuthAttempt';
import type { OtpRequest } from '../useRequestOtp';
import {
  type BothContacts,
  type Credentials,
  registerUnconfirmed,
  registerWithBothContacts,
  registerWithCode,
} from './register';

/**
 * Registering with a code or without one. A contact that has an account already turns the registration into a
 * sign-in: by the password that was entered, else by a login code.
 */
export function useRegistration() {
  const attempt = useAuthAttempt();
  const { handlePostAuthSuccess } = usePostAuthSuccess();
  const [credentials, setCredentials] = useState<Credentials>();
  const { submit, askForCode, showError } = attempt;

  /** Shows why it did not work. Failures for which there is only the general text are reported. */
  const fail = (failure: unknown, generalText: TextKey) => {
    const text = mapRegistrationError(failure);
    if (!text) errorReporting.captureException(failure);
    showError(text ?? t(generalText), failure);
  };

  /** Signs in to the account that the contact has. */
  const signInInstead = async ({ method, source, password }: Credentials) => {
    const login = { method, source, isLogin: true };
    if (!password) {
      await askForCode(login);
      sendAppMetricaRegistrationStartEvent();
      return;
    }
    const tokens = await signInWithPassword(login, password);
    if (tokens) await handlePostAuthSuccess({ ...tokens, isLogin: true });
    else await askForCode(login, password);
  };

  /** The contact of the code step already has an account. */
  const handleContactCollision = (failure: unknown) => {
    attempt.returnToForm();
    showError(REGISTRATION_CONTACT_COLLISION_ERROR, failure);
  };

  const checkCode = async (request: OtpRequest, code: string) => {
    if (request.isLogin) {
      const password = attempt.getMigratedPassword(request.source);
      return { ...(await signInWithCode(AuthWithOtpDocument, request, code, password)), isLogin: true };
    }
    if (!credentials) throw new Error('A code without a registration');
    const answer = await registerWithCode(credentials, code);
    return { ...readTokens(answer), isLogin: answer?.isNewUser === false };
  };

  const finishWithCode = async (request: OtpRequest, code: string) => {
    const isPhone = request.method === 'phone';
    if (isPhone && !request.isLogin) sendFirebaseRegistrationVerifySmsClickEvent();
    const signIn = await checkCode(request, code);
    if (isPhone && !signIn.isLogin) sendFirebaseRegistrationVerifySmsSuccessEvent();
    await handlePostAuthSuccess(signIn);
  };

  /**
   * An account that was created after the code was sent is the player's own: the answer to his first press got lost.
   */
  const signInIfRegistered = async ({ isLogin }: OtpRequest, failure: unknown) => {
    if (isLogin || !credentials || !isExistingUserError(failure)) throw failure;
    await signInInstead(credentials);
  };

  const finishUnconfirmed = async (player: Credentials) => {
    const { method, source, password } = player;
    const answer = await registerUnconfirmed(player);
    if (answer?.migratedUserFlow) {
      await askForCode({ method, source, isLogin: true }, password);
      return;
    }
    const isLogin = !answer?.isNewUser;
    const isSignedIn = await handlePostAuthSuccess({ ...readTokens(answer), isLogin });
    if (isSignedIn && method === 'email' && !isLogin)
      showToastSuccess(t('registrationScreen:emailVerificationSent'));
  };

  const finishWithBothContacts = async (player: BothContacts) => {
    const answer = await registerWithBothContacts(player);
    await handlePostAuthSuccess({ ...readTokens(answer), isLogin: !answer?.isNewUser });
  };

  return {
    ...attempt,
    credentials,
    handleContactCollision,

    sendConfirmationCode: (player: Credentials) =>
      submit(player, async () => {
        sendFirebaseRegistrationStep1SubmitEvent();
        setCredentials(player);
        const { method, source } = player;
        try {
          await askForCode({ method, source, isLogin: false });
          sendAppMetricaRegistrationStartEvent();
        } catch (failure) {
          if (!isExistingUserError(failure)) {
            fail(failure, 'errors:unsuccessfulRegistration');
            return;
          }
          await signInInstead(player).catch((refusal) => fail(refusal, 'errors:smthWentWrong'));
        }
      }),

    /** Registers, or signs in, with the code. Rejects with the text that the code step shows. */
    handleRegUser: (request: OtpRequest, code: string) =>
      attempt.submitCode(request, async () => {
        try {
          await finishWithCode(request, code).catch((failure) => signInIfRegistered(request, failure));
        } catch (failure) {
          if (!isContactCollisionError(failure) && !isWrongPasswordError(failure)) throw failure;
          handleContactCollision(failure);
        }
      }),

    handleRegUnconfirmedUser: (player: Credentials) =>
      submit(player, async () => {
        sendFirebaseRegistrationStep1SubmitEvent();
        try {
          await finishUnconfirmed(player);
        } catch (failure) {
          fail(failure, 'errors:smthWentWrong');
        }
      }),

    handleRegUnconfirmedUserWithBothContacts: (player: BothContacts) =>
      submit({ method: 'phone', source: player.phone }, async () => {
        sendFirebaseRegistrationStep1SubmitEvent();
        try {
          await finishWithBothContacts(player);
        } catch (failure) {
          // Without tokens, one of the contacts has an account already.
          if (failure instanceof RefusedError) showError(REGISTRATION_CONTACT_COLLISION_ERROR, failure);
          else fail(failure, 'errors:unsuccessfulRegistration');
        }
      }),
  };
}
