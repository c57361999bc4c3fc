import type { FieldValues } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { validateEmail } from '@/shared/lib/validateEmail';
import { ClearButton } from './FieldButton';
import { Input, type InputProps } from './Input';
import { type FormField, useTextField } from './useTextField';

type Props<Form extends FieldValues> = FormField<Form> &
  InputProps & {
    footer?: string;
    showClearBtn?: boolean;
  };

export function EmailInput<Form extends FieldValues>({
  control,
  name,
  footer,
  placeholder,
  showClearBtn = false,
  onChangeText,
  onBlur,
  ...inputProps
}: Props<Form>) {
  const { t } = useTranslation('emailInput');
  const field = useTextField({
    control,
    name,
    rules: {
      required: t('requiredError'),
      validate: (value: string) => validateEmail(value, t('emailError')),
    },
  });
  return (
    <Input
      {...inputProps}
      value={field.value}
      onChangeText={(text) => {
        onChangeText?.(text);
        field.onChange(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
      error={field.error}
      errorText={field.errorText}
      footerText={footer}
      placeholder={placeholder ?? t('emailPlaceholder')}
      containerStyle={styles.box}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      keyboardType="email-address"
      rightIconComponent={
        showClearBtn && field.value ? <ClearButton onPress={() => field.onChange('')} /> : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 8 } });
