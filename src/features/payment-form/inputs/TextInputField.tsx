import type { Control } from 'react-hook-form';
import { ClearButton, Input, useTextField } from '@/shared/ui';
import { getFieldFormatter, type PaymentFieldConfig } from '../fields';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = {
  control: Control<PaymentFormValues>;
  name: string;
  config: PaymentFieldConfig;
  onFocus?: () => void;
};

/** A text that the player types, laid out by the rules of its field. */
export function TextInputField({ control, name, config, onFocus }: Props) {
  const field = useTextField({ control, name, rules: config.rules });
  const format = getFieldFormatter(name) ?? ((text) => text);
  return (
    <Input
      {...inputLook}
      {...config.inputProps}
      ref={field.ref}
      value={field.value}
      onChangeText={(text) => field.onChange(format(text))}
      onBlur={field.onBlur}
      onFocus={onFocus}
      error={field.error}
      errorText={field.errorText}
      rightIconComponent={field.value ? <ClearButton onPress={() => field.onChange('')} /> : undefined}
      testID={`payment.field.${name}`}
    />
  );
}
