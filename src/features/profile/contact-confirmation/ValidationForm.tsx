import { useOtpDeliveryMethod } from '@/entities/app-config';
import { CodeEntryCard } from '@/entities/confirmation';
import { useTranslation } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import type { Validation } from './useValidation';

type Props = {
  type: ContactMethod;
  validation: Pick<Validation, 'handleValidate' | 'isChecking' | 'sendConfirmationCode' | 'validationData'>;
};

/** The code that the contact has received. */
export function ValidationForm({ type, validation }: Props) {
  const { t } = useTranslation('validation');
  const { handleValidate, isChecking, sendConfirmationCode, validationData } = validation;
  const source = validationData[type] ?? '';
  const { resend, delivery } = useOtpDeliveryMethod(type, async (method) => {
    await sendConfirmationCode(type, source, method);
    return true;
  });

  return (
    <CodeEntryCard
      source={source}
      onSubmit={(code) => handleValidate(type, code)}
      isLoading={isChecking}
      onResendCode={resend}
      otpDelivery={delivery}
      submitButtonTitle={t('confirm')}
      testID="verify.code"
    />
  );
}
