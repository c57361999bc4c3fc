import { useState } from 'react';
import { isPasswordRegistrationEnabled, useAppConfig } from '@/entities/app-config';
import { useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { Screen, SwitchSelector } from '@/shared/ui';
import { PersonalDataSection } from './data/PersonalDataSection';
import { NotificationsSettings } from './notifications/NotificationsSettings';
import { loadConsents } from './notifications/useConsents';
import { PasswordSection } from './password/PasswordSection';

type PersonalAreaSection = 'Data' | 'Password' | 'Notifications';

/** The player's personal data, his password, and his notification settings. */
export function PersonalAreaScreen() {
  const { t } = useTranslation(['personalArea', 'profileStackNavigator']);
  const hasPasswords = isPasswordRegistrationEnabled(useAppConfig().config?.authConfiguration);
  const loadProfile = useProfile((state) => state.loadProfile);
  const [section, setSection] = useState<PersonalAreaSection>('Data');

  return (
    <Screen
      header={{ title: t('profileStackNavigator:personalArea'), testID: 'personalArea.header' }}
      onRefresh={() =>
        Promise.all([loadProfile({ throwOnError: true }), loadConsents({ throwOnError: true })])
      }
      contentStyle={{ gap: 16 }}
      testID="personalArea.screen"
    >
      <SwitchSelector<PersonalAreaSection>
        states={[
          { title: t('personalData'), value: 'Data' },
          ...(hasPasswords ? [{ title: t('password'), value: 'Password' as const }] : []),
          { title: t('notifications'), value: 'Notifications' },
        ]}
        onChange={setSection}
        testID="personalArea.switch"
      />
      {section === 'Data' && <PersonalDataSection />}
      {section === 'Password' && hasPasswords && <PasswordSection />}
      {section === 'Notifications' && <NotificationsSettings />}
    </Screen>
  );
}
