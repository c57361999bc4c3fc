import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { getEnabledLoginTypes, getModeForType, useAppConfig } from '@/entities/app-config';
import { useRetentionModal } from '@/features/retention';
import { sendFirebaseLoginStartedEvent } from '@/shared/analytics';
import { useRecaptchaSession } from '@/shared/api/verification/recaptcha';
import { useTranslation } from '@/shared/i18n';
import { ConfirmationScreen } from '../code-step/ConfirmationScreen';
import { ConfigurationGate } from '../ui/ConfigurationGate';
import { FormPage } from '../ui/FormPage';
import { FormSkeleton } from '../ui/FormSkeleton';
import { TypeSwitch, useChosenType } from '../ui/TypeSwitch';
import { AuthorizationForm } from './AuthorizationForm';
import { useLogin } from './useLogin';

function beginLogin() {
  sendFirebaseLoginStartedEvent();
  useRetentionModal.getState().clearScheduled();
}

export function AuthorizationScreen() {
  const { t } = useTranslation('authScreen');
  const navigation = useNavigation();
  useRecaptchaSession();
  useFocusEffect(beginLogin);
  const title = useAppConfig().config?.authConfiguration?.loginModalTitle || t('header');
  /** Leaves the sign-in altogether. */
  const close = () => navigation.getParent()?.goBack();

  return (
    <ConfigurationGate
      skeleton={
        <FormPage title={title} goBack={close}>
          <FormSkeleton textLines={1} />
        </FormPage>
      }
    >
      <Login title={title} close={close} />
    </ConfigurationGate>
  );
}

function Login({ title, close }: { title: string; close: () => void }) {
  const configuration = useAppConfig().config?.authConfiguration;
  const login = useLogin();
  const types = getEnabledLoginTypes(configuration);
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
    <FormPage title={title} goBack={close}>
      <TypeSwitch
        types={types}
        type={type}
        onChange={(next) => {
          setType(next);
          login.clearError();
        }}
        testID="auth.login.type.switch"
      />
      <AuthorizationForm
        key={type}
        {...login}
        mode={getModeForType(configuration, type) ?? 'auto'}
        isOTP={type === 'otp'}
        initialContact={login.contact?.source}
        actionButtonTitle={configuration?.loginActionButtonTitle}
        passwordPolicy={configuration?.passwordPolicy}
      />
    </FormPage>
  );
}
