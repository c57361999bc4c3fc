import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import { ControlledField } from '@/shared/ui';
import { formatSerbianAccountNumberInput, getSerbianAccountNumberFieldRules } from './serbianAccountNumber';

type Props<Form extends FieldValues> = {
  control: Control<Form>;
  name: FieldPath<Form>;
  invalidAccountNumberMessage: string;
  placeholder: string;
  testID?: string;
};

/** A Serbian bank account number. One that is too long is not cut: its rule refuses it. */
export const AccountNumberField = <Form extends FieldValues>({
  invalidAccountNumberMessage,
  ...field
}: Props<Form>) => (
  <ControlledField
    {...field}
    rules={getSerbianAccountNumberFieldRules(invalidAccountNumberMessage)}
    format={formatSerbianAccountNumberInput}
    keyboardType="number-pad"
    autoComplete="off"
  />
);
