import type { Control } from 'react-hook-form';
import { useTranslation } from '@/shared/i18n';
import { Input, useTextField } from '@/shared/ui';
import type { PaymentFieldConfig } from '../fields';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = { control: Control<PaymentFormValues>; config: PaymentFieldConfig };

/** The player's verified bank account. It can't be changed here; without one the field says at once what to do. */
export function VerifiedAccountNumberField({ control, config }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  // Only the input is disabled: the form leaves out values of disabled fields.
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
