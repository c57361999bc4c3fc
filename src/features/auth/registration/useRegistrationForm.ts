import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { getModeForType, isDualContactMode, isSerbiaCountry, useAppConfig } from '@/entities/app-config';
import { sendFirebaseRegistrationErrorFormEvent } from '@/shared/analytics';
import { formatPhoneForApi, restoreContactFormat } from '@/shared/lib/contact';
import { useFieldEdits } from '@/shared/submission';
import { readContact } from '../contact';
import { getFieldErrors } from '../ui/getFieldErrors';
import { useAgreements } from './useAgreements';
import type { useRegistration } from './useRegistration';

export type RegistrationValues = { contact: string; phone: string; email: string; password: string };

/** What the market asks a new player for, and how that is sent. `type` is "password", or "otp" for a code instead. */
export function useRegistrationForm(registration: ReturnType<typeof useRegistration>, type: string) {
  const { error, isRefused, clearError, contact, credentials } = registration;
  const { config } = useAppConfig();
  const configuration = config?.authConfiguration;
  const mode = getModeForType(configuration, type) ?? 'auto';
  const isDual = isDualContactMode(configuration, type);
  const isOTP = type === 'otp';

  const asksForExposure = isSerbiaCountry(config?.country?.iso) && config?.politicallyExposedPerson === true;
  const [isExposed, setExposed] = useState(credentials?.politicallyExposed ?? false);
  const agreements = useAgreements(config?.registrationAgreements);
  const form = useForm<RegistrationValues>({
    mode: 'onChange',
    defaultValues: { contact: restoreContactFormat(contact?.source), phone: '', email: '', password: '' },
  });

  useFieldEdits(form, ['contact', 'phone', 'email', 'password'], clearError);
  useEffect(() => {
    if (error) sendFirebaseRegistrationErrorFormEvent(error);
  }, [error]);

  const submit = form.handleSubmit(
    async ({ phone, email, password, ...values }) => {
      if (isRefused || !agreements.isComplete) return;
      if (isDual) {
        const player = { email, phone: formatPhoneForApi(phone), password };
        await registration.handleRegUnconfirmedUserWithBothContacts(player);
        return;
      }
      const who = readContact(values.contact, mode);
      const player = { ...who, password, politicallyExposed: asksForExposure && isExposed };
      const needsCode = isOTP || config?.otpConfiguration?.[who.method]?.registration === true;
      if (needsCode) await registration.sendConfirmationCode(player);
      else await registration.handleRegUnconfirmedUser(player);
    },
    (errors) => {
      const messages = getFieldErrors(errors);
      if (messages) sendFirebaseRegistrationErrorFormEvent(messages);
    },
  );

  return {
    control: form.control,
    mode,
    isDual,
    isOTP,
    agreements,
    exposure: asksForExposure ? { isExposed, onChange: setExposed } : undefined,
    canSubmit: form.formState.isValid && agreements.isComplete && !isRefused,
    submit: () => void submit(),
  };
}
