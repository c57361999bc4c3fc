import { useRef } from 'react';
import type { Control } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import {
  sendFirebaseRegistrationPasswordFieldClickEvent,
  sendFirebaseRegistrationPhoneFieldClickEvent,
} from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import type { ContactFieldMode } from '@/shared/lib/contact';
import type { PasswordPolicy } from '@/shared/lib/passwordPolicy';
import { ContactInput, PasswordInput } from '@/shared/ui';
import type { RegistrationValues } from './useRegistrationForm';

type Props = {
  control: Control<RegistrationValues>;
  mode: ContactFieldMode;
  /** A phone number and an e-mail address, each in its own field. */
  isDual: boolean;
  /** A code takes the place of the password. */
  isOTP: boolean;
  passwordPolicy: PasswordPolicy | null | undefined;
  onFocus: () => void;
  submit: () => void;
};

export function RegistrationFields({ control, mode, isDual, isOTP, passwordPolicy, onFocus, submit }: Props) {
  const { t } = useTranslation('registrationScreen');
  const emailField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);

  const contactField = {
    control,
    // Reserves the error line, so that the fields below don't move.
    footer: ' ',
    showClearBtn: true,
    onFocus() {
      onFocus();
      sendFirebaseRegistrationPhoneFieldClickEvent();
    },
  };
  const last = isOTP
    ? ({ returnKeyType: 'go', onSubmitEditing: submit } as const)
    : ({
        // Password managers store the password under this name.
        autoComplete: 'username',
        returnKeyType: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => passwordField.current?.focus(),
      } as const);

  return (
    <View style={styles.fields}>
      {isDual ? (
        <>
          <ContactInput
            {...contactField}
            name="phone"
            mode="phone"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => emailField.current?.focus()}
            testID="auth.register.phone.input"
          />
          <ContactInput
            {...contactField}
            {...last}
            ref={emailField}
            name="email"
            mode="email"
            testID="auth.register.email.input"
          />
        </>
      ) : (
        <ContactInput
          {...contactField}
          {...last}
          name="contact"
          mode={mode}
          testID="auth.register.contact.input"
        />
      )}
      {!isOTP && (
        <PasswordInput
          ref={passwordField}
          control={control}
          name="password"
          placeholder={t('password')}
          showClearBtn
          passwordPolicy={passwordPolicy}
          returnKeyType="go"
          onSubmitEditing={submit}
          onFocus={() => {
            onFocus();
            sendFirebaseRegistrationPasswordFieldClickEvent();
          }}
          testID="auth.register.password.input"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The rules of a password may lie over what follows.
  fields: { gap: 8, zIndex: 1 },
});
