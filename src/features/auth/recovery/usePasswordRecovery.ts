import { useRef, useState } from 'react';
import { type UseFormReturn, useWatch } from 'react-hook-form';
import { useOtpDeliveryMethod } from '@/entities/app-config';
import { isExpiredCode } from '@/entities/confirmation';
import { sendFirebaseRecoverySmsSuccessEvent, sendFirebaseRecoverySuccessEvent } from '@/shared/analytics';
import { getGraphQLErrorKey } from '@/shared/api';
import type { OtpDeliveryMethod } from '@/shared/api/federated';
import { t } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { isRefusal, isUndone, useFieldEdits } from '@/shared/submission';
import { showToastError } from '@/shared/ui';
import { type Contact, readContact } from '../contact';
import { mapCodeError, mapSendConfirmationError, SELF_EXCLUSION_ERROR } from '../errors';
import { useAuthAttempt } from '../useAuthAttempt';
import { resetPassword, useRequestResetCode } from './resetPassword';

export type RecoveryForm = { contact: string; newPassword: string; repeatPassword: string };

type Props = { mode: ContactFieldMode; form: UseFormReturn<RecoveryForm> };

const toast = (error: string) =>
  showToastError(error === SELF_EXCLUSION_ERROR ? t('errors:userSelfExclusionIntro') : error);

/** Resets a forgotten password: a code for the contact first, then the new password together with that code. */
export function usePasswordRecovery({ mode, form }: Props) {
  const { submit, isLoading, error, isRefused, selfExclusionDetails, showError, clearError } =
    useAuthAttempt();
  const requestCode = useRequestResetCode();
  /** Whom the code was sent to; the code step shows while this is set. */
  const [recipient, setRecipient] = useState<Contact>();
  const [code, setCode] = useState('');
  const [isActive, setIsActive] = useState(false);
  const [hasSubmitError, setHasSubmitError] = useState(false);
  const [isSuccessful, setIsSuccessful] = useState(false);
  /** Counts how often the player has gone back. A refusal or a code from before that is ignored. */
  const returns = useRef(0);
  /** Sent with a new password, without an answer: the server may have used it up. */
  const unansweredCode = useRef<string>(undefined);

  const typed = useWatch({ control: form.control, name: 'contact' });
  const contact = recipient ?? readContact(typed, mode);

  const clearHasSubmitError = () => setHasSubmitError(false);
  useFieldEdits(form, ['contact'], clearError);
  useFieldEdits(form, ['newPassword', 'repeatPassword'], clearHasSubmitError);

  const send = async (deliveryMethod: OtpDeliveryMethod | undefined): Promise<boolean> => {
    if (!contact.source) return false;
    let isSent = false;
    const refusal = await submit(contact, async () => {
      const before = returns.current;
      clearError();
      try {
        await requestCode(contact, deliveryMethod);
        if (before !== returns.current) return;
        isSent = true;
        // On a slow network the new code arrives before the answer, and may be typed already.
        setCode((now) => (now === code ? '' : now));
        clearHasSubmitError();
        setRecipient(contact);
      } catch (failure) {
        if (before !== returns.current) return;
        const isExcluded = getGraphQLErrorKey(failure) === SELF_EXCLUSION_ERROR;
        const problem = isExcluded ? SELF_EXCLUSION_ERROR : mapSendConfirmationError(failure, contact.method);
        showError(problem, failure);
        // The code step has no error line for it.
        if (recipient) return problem;
      }
    });
    if (refusal) toast(refusal);
    if (isSent) setIsActive(true);
    return isSent;
  };
  const { resend, delivery, reset } = useOtpDeliveryMethod(contact.method, send);

  const returnToContactStep = () => {
    returns.current += 1;
    setRecipient(undefined);
    setIsActive(false);
    reset();
  };

  return {
    isLoading,
    error,
    isRefused,
    selfExclusionDetails,
    recipient,
    isSuccessful,
    hasSubmitError,
    isActive,
    setIsActive,
    otpDelivery: delivery,
    sendConfirmCodeHandler: resend,
    returnToContactStep,

    code,
    setCode: (next: string) => {
      setCode(next);
      clearHasSubmitError();
    },

    submitNewPassword: async () => {
      if (!recipient) return;
      const before = returns.current;
      const refusal = await submit(recipient, async () => {
        try {
          await resetPassword(recipient, code, form.getValues('newPassword'));
        } catch (failure) {
          if (before !== returns.current) return;
          setHasSubmitError(isRefusal(failure));
          if (!isUndone(failure)) {
            unansweredCode.current = code;
            return t('personalArea:changePassword.unknown');
          }
          if (!isExpiredCode(failure)) return mapCodeError(failure);
          setIsActive(false);
          return code === unansweredCode.current
            ? t('authScreen:passwordRecovery.maybeChanged')
            : mapCodeError(failure);
        }
        if (mode === 'phone') sendFirebaseRecoverySmsSuccessEvent();
        setIsSuccessful(true);
        sendFirebaseRecoverySuccessEvent();
      });
      if (refusal) toast(refusal);
    },

    /** For a player who leaves the screen: clears everything that he typed. */
    startOver: () => {
      form.reset();
      clearError();
      returnToContactStep();
    },
  };
}

export type PasswordRecovery = ReturnType<typeof usePasswordRecovery>;
