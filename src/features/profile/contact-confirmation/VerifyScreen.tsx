import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type MainStackParamList, MainStackRoutes, useGoBack } from '@/navigation/routes';
import { useRecaptchaSession } from '@/shared/api/verification/recaptcha';
import { useTranslation } from '@/shared/i18n';
import { Panel, Screen } from '@/shared/ui';
import { useValidation } from './useValidation';
import { ValidationForm } from './ValidationForm';
import { VerificationSuccess } from './VerificationSuccess';
import { VerifyContactForm } from './VerifyContactForm';

/** The player adds an e-mail address or a phone number, or confirms the one that he has, with a one-time code. */
export function VerifyScreen() {
  const { t } = useTranslation('validation');
  const { type, nextType } = useRoute<RouteProp<MainStackParamList, typeof MainStackRoutes.Verify>>().params;
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const goBack = useGoBack();
  const validation = useValidation();
  useRecaptchaSession();

  return (
    <Screen
      header={{
        title: t(type === 'email' ? 'emailConfirmationTitle' : 'phoneNumberConfirmationTitle'),
        testID: 'verify.header',
      }}
      step={validation.stage}
      testID="verify"
    >
      <Panel containerStyle={{ gap: 16 }}>
        {validation.stage === 'form' && <VerifyContactForm type={type} validation={validation} />}
        {validation.stage === 'confirmation' && <ValidationForm type={type} validation={validation} />}
        {validation.stage === 'success' && (
          <VerificationSuccess
            type={type}
            onDone={() =>
              nextType ? navigation.replace(MainStackRoutes.Verify, { type: nextType }) : goBack()
            }
          />
        )}
      </Panel>
    </Screen>
  );
}
