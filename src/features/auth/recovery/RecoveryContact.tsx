import { type UseFormReturn, useFormState, useWatch } from 'react-hook-form';
import {
  sendFirebaseRecoveryPhoneFieldClickEvent,
  sendFirebaseRecoveryStep1SubmitEvent,
} from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import { Button, ContactInput } from '@/shared/ui';
import { AuthErrorBlock } from '../ui/AuthErrorBlock';
import type { PasswordRecovery, RecoveryForm } from './usePasswordRecovery';

type Props = { form: UseFormReturn<RecoveryForm>; recovery: PasswordRecovery; mode: ContactFieldMode };

/** Whose password has been forgotten. */
export function RecoveryContact({ form: { control }, recovery, mode }: Props) {
  const { t } = useTranslation('authScreen');
  const contact = useWatch({ control, name: 'contact' });
  const { errors } = useFormState({ control, name: 'contact' });
  const { isLoading, isRefused } = recovery;
  const isDisabled = !contact || !!errors.contact || isLoading || isRefused;

  const submit = () => {
    if (isDisabled) return;
    sendFirebaseRecoveryStep1SubmitEvent();
    void recovery.sendConfirmCodeHandler();
  };

  return (
    <>
      <ContactInput
        control={control}
        name="contact"
        mode={mode}
        footer=" "
        showClearBtn
        autoComplete="username"
        returnKeyType="go"
        onSubmitEditing={submit}
        onFocus={sendFirebaseRecoveryPhoneFieldClickEvent}
        testID="auth.recovery.contact.input"
      />
      <AuthErrorBlock
        error={recovery.error}
        selfExclusionDetails={recovery.selfExclusionDetails}
        contactSupport={false}
      />
      <Button
        title={t('passwordRecovery.next')}
        onPress={submit}
        loading={isLoading}
        disabled={isDisabled}
        testID="auth.recovery.next.button"
      />
    </>
  );
}
