import { useFocusEffect } from '@react-navigation/native';
import { getEnabledTypes, useAppConfig } from '@/entities/app-config';
import { RetentionType, useRetentionModal } from '@/features/retention';
import {
  sendAppMetricaRegistrationOpenEvent,
  sendFirebaseRegistrationStartedEvent,
} from '@/shared/analytics';
import { useRecaptchaSession } from '@/shared/api/verification/recaptcha';
import { useTranslation } from '@/shared/i18n';
import { ConfirmationScreen } from '../code-step/ConfirmationScreen';
import { ConfigurationGate } from '../ui/ConfigurationGate';
import { SignInScreen } from '../ui/SignInScreen';
import { TypeSwitch, useChosenType } from '../ui/TypeSwitch';
import { RegistrationForm } from './RegistrationForm';
import { useRegistration } from './useRegistration';

function beginRegistration() {
  sendAppMetricaRegistrationOpenEvent();
  sendFirebaseRegistrationStartedEvent();
  useRetentionModal.getState().schedule(RetentionType.Registration);
}

export function RegistrationScreen() {
  const { t } = useTranslation('registrationScreen');
  useRecaptchaSession();
  useFocusEffect(beginRegistration);
  const title = useAppConfig().config?.authConfiguration?.registrationModalTitle || t('header');
  return (
    <ConfigurationGate title={title} textLines={4}>
      <Registration title={title} />
    </ConfigurationGate>
  );
}

function Registration({ title }: { title: string }) {
  const registration = useRegistration();
  const types = getEnabledTypes(useAppConfig().config?.authConfiguration);
  const { type, setType } = useChosenType(types);
  const { codeStep } = registration;

  if (codeStep) {
    return (
      <ConfirmationScreen
        // A registration that becomes a sign-in sends another code: its cells start empty.
        key={codeStep.isLogin ? 'login' : 'registration'}
        type="registration"
        title={title}
        attempt={registration}
        request={codeStep}
        onSubmit={(code) => registration.handleRegUser(codeStep, code)}
        onContactCollision={registration.handleContactCollision}
        testID="auth.register.confirmation"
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
          registration.clearError();
        }}
        testID="auth.register.authType.switch"
      />
      <RegistrationForm key={type} registration={registration} type={type} />
    </SignInScreen>
  );
}
