import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { getModeForType, useAppConfig } from '@/entities/app-config';
import { type AuthStackParamList, AuthStackRoutes } from '@/navigation/routes';
import {
  sendFirebaseLoginErrorFormEvent,
  sendFirebaseLoginPasswordFieldClickEvent,
  sendFirebaseLoginPhoneFieldClickEvent,
} from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { restoreContactFormat } from '@/shared/lib/contact';
import { useFieldEdits } from '@/shared/submission';
import { Button, ButtonType, ContactInput, Panel, PasswordInput } from '@/shared/ui';
import { readContact } from '../contact';
import { AlreadyLinkButton } from '../ui/AlreadyLinkButton';
import { AuthErrorBlock } from '../ui/AuthErrorBlock';
import { getFieldErrors } from '../ui/getFieldErrors';
import type { useLogin } from './useLogin';

type Props = { login: ReturnType<typeof useLogin>; type: string };

/** `type` is "password", or "otp" for a one-time code in its place. */
export function AuthorizationForm({ login, type }: Props) {
  const { error, isRefused, isLoading, clearError } = login;
  const configuration = useAppConfig().config?.authConfiguration;
  const mode = getModeForType(configuration, type) ?? 'auto';
  const isOTP = type === 'otp';
  const { t } = useTranslation('authScreen');
  const { navigate } = useNavigation<NativeStackNavigationProp<AuthStackParamList>>();
  const passwordField = useRef<TextInput>(null);
  const form = useForm({
    mode: 'onChange',
    defaultValues: { contact: restoreContactFormat(login.contact?.source), password: '' },
  });
  const { control, formState } = form;

  useFieldEdits(form, ['contact', 'password'], clearError);
  useEffect(() => {
    if (error) sendFirebaseLoginErrorFormEvent(error);
  }, [error]);

  const submit = form.handleSubmit(
    async ({ contact, password }) => {
      if (isRefused) return;
      if (isOTP) await login.sendLoginOtpCode(readContact(contact, mode));
      else await login.loginUser(readContact(contact, mode), password);
    },
    (errors) => {
      const messages = getFieldErrors(errors);
      if (messages) sendFirebaseLoginErrorFormEvent(messages);
    },
  );

  return (
    <Panel>
      <View style={styles.fields}>
        <ContactInput
          control={control}
          name="contact"
          mode={mode}
          footer=" "
          showClearBtn
          autoComplete="username"
          returnKeyType={isOTP ? 'go' : 'next'}
          submitBehavior={isOTP ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={() => (isOTP ? submit() : passwordField.current?.focus())}
          onFocus={sendFirebaseLoginPhoneFieldClickEvent}
          testID="auth.login.contact.input"
        />
        {!isOTP && (
          <PasswordInput
            ref={passwordField}
            control={control}
            name="password"
            showClearBtn
            showTooltip={false}
            shouldValidate={false}
            passwordPolicy={configuration?.passwordPolicy}
            returnKeyType="go"
            onSubmitEditing={() => submit()}
            onFocus={sendFirebaseLoginPasswordFieldClickEvent}
            testID="auth.login.password.input"
          />
        )}
      </View>
      <View style={styles.actions}>
        {!isOTP && (
          <Button
            type={ButtonType.Link}
            title={t('forgotPassword')}
            onPress={() => navigate(AuthStackRoutes.PasswordRecovery, { mode })}
            wrapperStyle={styles.forgot}
            testID="auth.login.forgotPassword.link"
          />
        )}
        <AuthErrorBlock error={error} selfExclusionDetails={login.selfExclusionDetails} />
        <Button
          title={configuration?.loginActionButtonTitle || t('signIn')}
          onPress={submit}
          loading={isLoading}
          disabled={isLoading || !formState.isValid || isRefused}
          testID="auth.login.signIn.button"
        />
        <AlreadyLinkButton type="auth" />
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 8 },
  actions: { gap: 16, marginTop: 8 },
  forgot: { alignSelf: 'flex-start' },
});
