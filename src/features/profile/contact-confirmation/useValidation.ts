import { useState } from 'react';
import { useDefaultOtpDeliveryMethod } from '@/entities/app-config';
import { isExpiredCode } from '@/entities/confirmation';
import { apolloClient } from '@/shared/api';
import { ContactType, type OtpDeliveryMethod } from '@/shared/api/federated';
import { useVerifiedOperation } from '@/shared/api/verification/verified-operation';
import { t } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import { assertAccepted, useSubmission } from '@/shared/submission';
import { showToastError } from '@/shared/ui';
import { RequestContactOtpDocument } from '../api/contactConfirmation.federated';
import { confirmContact } from './confirmContact';

/** A phone number as the server takes it, an e-mail address as typed. */
export type Contacts = Partial<Record<ContactMethod, string>>;

type ContactValidationStage = 'form' | 'confirmation' | 'success';

const CONTACT_TYPES = { email: ContactType.Email, phone: ContactType.Phone };

/** From the contact form through the one-time code to the confirmed contact. There is no way back. */
export function useValidation() {
  const runVerified = useVerifiedOperation();
  const defaultDeliveryMethod = useDefaultOtpDeliveryMethod();
  const request = useSubmission();
  const check = useSubmission();
  const [stage, setStage] = useState<ContactValidationStage>('form');
  const [validationData, setValidationData] = useState<Contacts>({});

  const sendConfirmationCode = (
    type: ContactMethod,
    value: string,
    deliveryMethod: OtpDeliveryMethod | undefined = defaultDeliveryMethod(type),
  ): Promise<void> =>
    runVerified('contact_otp', async ({ recaptchaToken, context }) => {
      const { data } = await apolloClient.mutate({
        mutation: RequestContactOtpDocument,
        variables: { contact: { type: CONTACT_TYPES[type], value }, recaptchaToken, deliveryMethod },
        context,
      });
      assertAccepted(data?.requestContactOtp);
    });

  return {
    stage,
    validationData,
    sendConfirmationCode,

    /** Sends the codes, the e-mail's first, and opens the code step once all were sent. */
    async handleSubmitForm({ email, phone }: Contacts): Promise<void> {
      const outcome = await request.submit(async () => {
        if (email) await sendConfirmationCode('email', email);
        if (phone) await sendConfirmationCode('phone', phone);
      });
      if (outcome?.status !== 'done') return;
      setValidationData({ email, phone });
      setStage('confirmation');
    },
    isSending: request.isRunning,
    error: request.problem,
    clearError: request.clearProblem,

    /**
     * Rejects with the text to show for a refused code. One that the server has not checked can be sent again as it
     * is.
     */
    async handleValidate(type: ContactMethod, code: string): Promise<void> {
      const outcome = await check.submit(() => confirmContact(type, validationData[type] ?? '', code));
      if (outcome?.status === 'done') setStage('success');
      else if (outcome?.status === 'refused') {
        const { failure } = outcome;
        const text = isExpiredCode(failure)
          ? t('confirmationScreen:codeExpired')
          : t('validation:errors.codeError');
        throw new Error(text, { cause: failure });
      } else if (outcome) showToastError(outcome.text);
    },
    isChecking: check.isRunning,
  };
}

export type Validation = ReturnType<typeof useValidation>;
