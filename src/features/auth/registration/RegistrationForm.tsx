import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS, Panel } from '@/shared/ui';
import { REGISTRATION_CONTACT_COLLISION_ERROR } from '../errors';
import { AlreadyLinkButton } from '../ui/AlreadyLinkButton';
import { AuthErrorBlock } from '../ui/AuthErrorBlock';
import { Agreements } from './Agreements';
import { PoliticallyExposedSection } from './PoliticallyExposedSection';
import { RegistrationBanner } from './RegistrationBanner';
import { RegistrationContactError } from './RegistrationContactError';
import { RegistrationFields } from './RegistrationFields';
import type { useRegistration } from './useRegistration';
import { useRegistrationForm } from './useRegistrationForm';

type Props = { registration: ReturnType<typeof useRegistration>; type: string };

export function RegistrationForm({ registration, type }: Props) {
  const { t } = useTranslation('registrationScreen');
  const { config } = useAppConfig();
  const { agreements, exposure, canSubmit, submit, ...fields } = useRegistrationForm(registration, type);
  const { error, clearError, isLoading } = registration;
  const configuration = config?.authConfiguration;
  const banner = config?.registrationBanner;

  return (
    <Panel>
      <RegistrationFields
        {...fields}
        passwordPolicy={configuration?.passwordPolicy}
        onFocus={clearError}
        submit={submit}
      />
      <View style={styles.below}>
        {banner?.enabled && <RegistrationBanner {...banner} />}
        {exposure && <PoliticallyExposedSection {...exposure} />}
        {exposure && agreements.agreements.length > 0 && <View style={styles.divider} />}
        <Agreements {...agreements} />
        {error === REGISTRATION_CONTACT_COLLISION_ERROR ? (
          <RegistrationContactError dualContact={fields.isDual} mode={fields.mode} />
        ) : (
          <AuthErrorBlock error={error} selfExclusionDetails={registration.selfExclusionDetails} />
        )}
        <Button
          title={configuration?.registrationActionButtonTitle || t('signUp')}
          onPress={submit}
          loading={isLoading}
          disabled={isLoading || !canSubmit}
          testID="auth.register.signUp.button"
        />
        <AlreadyLinkButton type="registration" />
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  below: { gap: 16, marginTop: 8 },
  divider: { height: 1, backgroundColor: COLORS.Divider.Standard },
});
