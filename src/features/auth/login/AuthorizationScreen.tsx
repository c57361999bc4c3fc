import { useFocusEffect } from '@react-navigation/native';
import { getEnabledLoginTypes, useAppConfig } from '@/entities/app-config';
import { useRetentionModal } from '@/features/retention';
import { sendFirebaseLoginStartedEvent } from '@/shared/analytics';
import { useRecaptchaSession } from '@/shared/api/verification/recaptcha';
import { useTranslation } from '@/shared/i18n';
import { ConfirmationScreen } from '../code-step/ConfirmationScreen';
import { ConfigurationGate } from '../ui/ConfigurationGate';
import { SignInScreen } from '../ui/SignInScreen';
import { TypeSwitch, useChosenType } from '../ui/TypeSwitch';
import { AuthorizationForm } from './AuthorizationForm';
import { useLogin } from './useLogin';

function beginLogin() {
  sendFirebaseLoginStartedEvent();
  useRetentionModal.getState().clearScheduled();
}

export function AuthorizationScreen() {
  const { t } = useTranslation('authScreen');
  useRecaptchaSession();
  useFocusEffect(beginLogin);
  const title = useAppConfig().config?.authConfiguration?.loginModalTitle || t('header');
  return (
    <ConfigurationGate title={title} textLines={1}>
      <Login title={title} />
    </ConfigurationGate>
  );
}

function Login({ title }: { title: string }) {
  const login = useLogin();
  const types = getEnabledLoginTypes(useAppConfig().config?.authConfiguration);
  const { type, setType } = useChosenType(types);

  const { codeStep } = login;
  if (codeStep) {
    return (
      <ConfirmationScreen
        type="auth"
        title={title}
        attempt={login}
        request={codeStep}
        onSubmit={(code) => login.verifyOtpAndLogin(codeStep, code)}
        testID="auth.login.otp"
      />
    );
  }
  return (
    <SignInScreen title={title}>
      <TypeSwitch
        types={types}
        type={type}
        onChange={(next) => {
          setType(next);
          login.clearError();
        }}
        testID="auth.login.type.switch"
      />
      <AuthorizationForm key={type} login={login} type={type} />
    </SignInScreen>
  );
}
