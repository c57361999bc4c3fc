import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import {
  getResolvedPasswordPolicy,
  type PasswordPolicy,
  validatePassword,
} from '@/shared/lib/passwordPolicy';
import { HidePasswordIcon, ShowPasswordIcon } from '../icons';
import { ClearButton, FieldButton } from './FieldButton';
import { Input, type InputProps } from './Input';
import { PasswordRules } from './PasswordRules';
import { type FormField, useTextField } from './useTextField';

type Props<Form extends FieldValues> = FormField<Form> &
  Omit<InputProps, 'value' | 'onChangeText'> & {
    footer?: string;
    /** Reads the form's field "newPassword", to compare a repeated password with it. */
    watch?: (field: 'newPassword') => unknown;
    confirmPassword?: boolean;
    showClearBtn?: boolean;
    showTooltip?: boolean;
    passwordPolicy?: PasswordPolicy | null;
    /** False for an existing password: then only the required rule applies. */
    shouldValidate?: boolean;
    isRequired?: boolean;
  };

/** A password field. While the player types, a bubble beside it shows which rules are met. */
export function PasswordInput<Form extends FieldValues>({
  control,
  name,
  footer = ' ',
  placeholder,
  disabled = false,
  watch,
  confirmPassword = false,
  showClearBtn = false,
  showTooltip = true,
  passwordPolicy,
  shouldValidate = true,
  isRequired = true,
  onFocus,
  onBlur,
  ...inputProps
}: Props<Form>) {
  const { t } = useTranslation('passwordInput');
  const [isHidden, setHidden] = useState(true);
  const [isTooltipOpen, setTooltipOpen] = useState(false);
  const policy = getResolvedPasswordPolicy(passwordPolicy);
  const { value, onChange, ...field } = useTextField({
    control,
    name,
    rules: {
      required: isRequired && t('requiredError'),
      validate: (password: string) =>
        validatePassword(t, password, watch, confirmPassword, passwordPolicy, shouldValidate),
    },
  });

  return (
    <View style={isTooltipOpen && styles.inFront}>
      <Input
        autoComplete={shouldValidate ? 'new-password' : 'current-password'}
        {...inputProps}
        containerStyle={styles.box}
        value={value}
        onChangeText={(text) => onChange(text.replace(/\s/g, ''))}
        placeholder={placeholder ?? t('passwordPlaceholder')}
        footerText={footer}
        error={field.error}
        errorText={field.errorText}
        disabled={disabled}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={(event) => {
          setTooltipOpen(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setTooltipOpen(false);
          field.onBlur();
          onBlur?.(event);
        }}
        rightIconComponent={
          <View style={styles.buttons}>
            {showClearBtn && (
              <View style={styles.clear}>{value ? <ClearButton onPress={() => onChange('')} /> : null}</View>
            )}
            <FieldButton
              label={t(isHidden ? 'showPassword' : 'hidePassword')}
              disabled={disabled}
              onPress={() => setHidden(!isHidden)}
            >
              {isHidden ? <HidePasswordIcon /> : <ShowPasswordIcon />}
            </FieldButton>
          </View>
        }
      />
      {showTooltip && isTooltipOpen && <PasswordRules password={value} policy={policy} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The bubble may lie over what follows.
  inFront: { zIndex: 1 },
  box: { borderRadius: 8 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  clear: { marginRight: 14 },
});
