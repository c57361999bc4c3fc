import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isSerbiaCountry, useAppConfig, usePhoneMaskConfig } from '@/entities/app-config';
import { isVerificationPossible } from '@/entities/payment-methods';
import { type Profile, useCurrency, VerificationStatus } from '@/entities/profile';
import {
  type MainStackParamList,
  MainStackRoutes,
  type ProfileStackParamList,
  ProfileStackRoutes,
} from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import { formatCalendarDay } from '@/shared/lib/dates';
import { formatKnownPhone } from '@/shared/lib/phoneMaskConfig';
import { COLORS, LabeledInput, openSupportChat, Panel, TextLink, Typography } from '@/shared/ui';

/** The player's personal data. He changes his contacts himself, and the rest through support. */
export function PersonalData({ profile }: { profile: Profile }) {
  const { t } = useTranslation(['personalArea', 'errors']);
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const { config } = useAppConfig();
  const phoneMask = usePhoneMaskConfig();
  const currency = useCurrency();
  const { firstName, lastName, birthdate, kycStatus, politicallyExposed } = profile;
  return (
    <Panel containerStyle={styles.card} testID="personalArea.data.container">
      <Group title={`${t('data.yourProfile')}:`}>
        <LabeledInput
          label={`${t('data.name')}:`}
          value={`${firstName ?? ''} ${lastName ?? ''}`.trim()}
          testID="personalArea.data.name"
        />
        <LabeledInput
          label={`${t('data.birthday')}:`}
          value={formatCalendarDay(birthdate) ?? birthdate ?? ''}
          testID="personalArea.data.birthday"
        />
        <LabeledInput
          label={t('data.identLevel')}
          rightComponent={
            !!kycStatus && <VerificationStatus kycStatus={kycStatus} testID="personalArea.data.kycStatus" />
          }
          isBtnVisible={!kycStatus || isVerificationPossible(kycStatus)}
          btnTitle={t('data.verify')}
          onPress={() => navigation.navigate(ProfileStackRoutes.KYC)}
          testID="personalArea.data.identLevel"
        />
        <LabeledInput label={t('data.currency')} value={currency} testID="personalArea.data.currency" />
        {isSerbiaCountry(config?.country?.iso) && (
          <LabeledInput
            label={`${t('data.politicallyExposed')}:`}
            value={politicallyExposed == null ? '–' : t(politicallyExposed ? 'data.yes' : 'data.no')}
            testID="personalArea.data.politicallyExposed"
          />
        )}
      </Group>
      <Group title={`${t('data.yourContact')}:`}>
        <ContactRow
          type="phone"
          value={formatKnownPhone(profile.phone, phoneMask)}
          isConfirmed={profile.phoneConfirmed === true}
        />
        <ContactRow type="email" value={profile.email ?? ''} isConfirmed={profile.emailConfirmed === true} />
      </Group>
      <Text style={styles.support}>
        {t('support')} <TextLink title={t('errors:support')} onPress={openSupportChat} />
      </Text>
    </Panel>
  );
}

const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

type ContactRowProps = { type: ContactMethod; value: string; isConfirmed: boolean };

/** A contact with the way to add or confirm it. Its state shows only where the market confirms such contacts. */
function ContactRow({ type, value, isConfirmed }: ContactRowProps) {
  const { t } = useTranslation('personalArea');
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const isStatusShown = useAppConfig().config?.otpConfiguration?.[type]?.allowed === true;
  return (
    <LabeledInput
      label={value ? undefined : t(`data.${type}`)}
      value={value}
      numberOfLines={1}
      ellipsizeMode="tail"
      rightComponent={
        !!value &&
        isStatusShown && (
          <VerificationStatus isVerified={isConfirmed} testID={`personalArea.data.${type}Status`} />
        )
      }
      isBtnVisible={!value || !isConfirmed}
      btnTitle={t(value ? 'data.verify' : 'data.add')}
      onPress={() => navigation.navigate(MainStackRoutes.Verify, { type })}
      testID={`personalArea.data.${type}`}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 24 },
  group: { gap: 8 },
  title: { ...Typography.Headline3Bold, marginBottom: 4, color: COLORS.Text.Primary },
  support: { ...Typography.Info, color: COLORS.Text.Info },
});
