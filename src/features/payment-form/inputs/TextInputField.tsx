import type { Control } from 'react-hook-form';
import { ControlledField } from '@/shared/ui';
import { getFieldFormatter, type PaymentFieldConfig } from '../fields';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = {
  control: Control<PaymentFormValues>;
  name: string;
  config: PaymentFieldConfig;
  onFocus?: () => void;
};

/** A text field, formatted by the rules of its name. */
export const TextInputField = ({ control, name, config, onFocus }: Props) => (
  <ControlledField
    {...inputLook}
    {...config.inputProps}
    control={control}
    name={name}
    rules={config.rules}
    format={getFieldFormatter(name)}
    onFocus={onFocus}
    testID={`payment.field.${name}`}
  />
);
