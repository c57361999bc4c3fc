import { use } from 'react';
import type { FieldValues, UseControllerProps } from 'react-hook-form';
import { useTranslation } from '@/shared/i18n';
import { isPhoneComplete } from '@/shared/lib/contact';
import type { InputProps } from './Input';
import { PhoneInputHelper, type PhoneRowProps } from './PhoneInputHelper';
import { PhoneMaskContext } from './PhoneMaskContext';
import { type FormField, useTextField } from './useTextField';

type Props<Form extends FieldValues> = FormField<Form> &
  PhoneRowProps &
  Omit<InputProps, keyof PhoneRowProps> & {
    /** Added to the field's own rules; one of the same name replaces it. */
    rules?: UseControllerProps<Form>['rules'];
  };

export function PhoneInput<Form extends FieldValues>({
  control,
  name,
  rules,
  header,
  footer,
  placeholder,
  disableHeader,
  disabled,
  dropdown,
  onBlur,
  ...textInputProps
}: Props<Form>) {
  const { t } = useTranslation('phoneInput');
  const phone = use(PhoneMaskContext);
  const field = useTextField({
    control,
    name,
    rules: {
      required: t('requiredError'),
      validate: (digits: string) => isPhoneComplete(`+${digits}`, phone) || t('invalidPhone'),
      ...rules,
    },
  });
  return (
    <PhoneInputHelper
      header={header ?? t('phoneHeader')}
      footer={footer ?? t('phoneFooter')}
      placeholder={placeholder}
      disableHeader={disableHeader}
      disabled={disabled}
      dropdown={dropdown}
      formikOnChange={field.onChange}
      error={field.error ? { message: field.errorText } : undefined}
      textInputProps={{
        ...textInputProps,
        value: field.value,
        onBlur: (event) => {
          field.onBlur();
          onBlur?.(event);
        },
      }}
    />
  );
}
