import type { Control } from 'react-hook-form';
import { useTranslation } from '@/shared/i18n';
import { Input, useTextField } from '@/shared/ui';
import type { PaymentFieldConfig } from '../fields';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = { control: Control<PaymentFormValues>; config: PaymentFieldConfig };

/** The player's verified bank account. He cannot change it here; without one he learns what to do at once. */
export function VerifiedAccountNumberField({ control, config }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  // Only the input is disabled: a disabled field of the form would be missing from what is sent.
  const { ref, ...field } = useTextField({ control, name: 'verifiedAccountNumber', rules: config.rules });
  return (
    <Input
      {...inputLook}
      {...config.inputProps}
      ref={ref}
      disabled
      value={field.value}
      error={!field.value || field.error}
      errorText={field.value ? field.errorText : t('errors.verifiedAccountNumber')}
      testID="payment.field.verifiedAccountNumber"
    />
  );
}
