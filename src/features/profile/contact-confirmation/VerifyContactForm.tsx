import { useForm } from 'react-hook-form';
import { useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { type ContactMethod, formatPhoneForApi, formatProfilePhone } from '@/shared/lib/contact';
import { getKnownText, useFieldEdits } from '@/shared/submission';
import { Button, ContactInput, ErrorBlock } from '@/shared/ui';
import type { Validation } from './useValidation';

type Props = {
  type: ContactMethod;
  validation: Pick<Validation, 'handleSubmitForm' | 'isSending' | 'error' | 'clearError'>;
};

/** The contact to confirm, prefilled from the profile. */
export function VerifyContactForm({ type, validation }: Props) {
  const { t } = useTranslation('validation');
  const { handleSubmitForm, isSending, error, clearError } = validation;
  const known = useProfile(({ profile }) =>
    type === 'email' ? (profile?.email ?? '') : formatProfilePhone(profile?.phone),
  );
  const form = useForm({
    mode: 'onChange',
    values: { contact: known },
    // A profile that arrives late fills the field, unless the player has begun to type.
    resetOptions: { keepDirtyValues: true },
  });
  useFieldEdits(form, ['contact'], clearError);
  const isDisabled = !form.formState.isValid || error?.status === 'refused' || isSending;

  const submit = form.handleSubmit(({ contact }) =>
    handleSubmitForm(type === 'email' ? { email: contact } : { phone: formatPhoneForApi(contact) }),
  );

  return (
    <>
      <ContactInput
        control={form.control}
        name="contact"
        mode={type}
        showClearBtn
        returnKeyType="go"
        onSubmitEditing={() => {
          if (!isDisabled) void submit();
        }}
        testID="verify.contact.input"
      />
      {error && (
        <ErrorBlock text={getKnownText(error.failure) ?? t('confirmationUnsuccessful')} contactSupport />
      )}
      <Button
        title={t('next')}
        onPress={submit}
        loading={isSending}
        disabled={isDisabled}
        testID="verify.next.button"
      />
    </>
  );
}
