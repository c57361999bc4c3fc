import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { KycUserStatus } from '@/entities/app-config';
import type { Profile } from '@/entities/profile';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { Button, ButtonType, COLORS, TagType, Typography } from '@/shared/ui';
import { PersonalDataItem } from './PersonalDataItem';
import { TagWithTip } from './TagWithTip';

type Level = {
  name: 'not_confirmed' | 'confirmed' | 'processing' | 'rejected' | 'expired' | 'denied';
  color: string;
};

const LEVELS: Readonly<Record<string, Level>> = {
  [KycUserStatus.NOT_CONFIRMED]: { name: 'not_confirmed', color: COLORS.Background.TagVerification },
  [KycUserStatus.CONFIRMED]: { name: 'confirmed', color: COLORS.Background.TagBase },
  [KycUserStatus.PROCESSING]: { name: 'processing', color: COLORS.Other.BlueLight },
  [KycUserStatus.REJECTED]: { name: 'rejected', color: COLORS.State.Orange },
  [KycUserStatus.EXPIRED]: { name: 'expired', color: COLORS.Other.VeryDarkTurquoise },
  [KycUserStatus.DENIED]: { name: 'denied', color: COLORS.Other.DarkRed },
};

/** The state of the player's identity verification, and what he can do about it. */
export function IdentLevelItem({ profile }: { profile: Pick<Profile, 'kycStatus'> }) {
  const { t } = useTranslation('personalArea');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const level = lookUp(LEVELS, profile.kycStatus);
  if (!level) return null;
  const { name, color } = level;
  return (
    <PersonalDataItem
      title={`${t('data.identLevel')}:`}
      RightElement={
        <TagWithTip
          text={t(`identLevel.${name}`)}
          color={color}
          type={TagType.Base}
          isAtEnd
          tip={
            name !== 'confirmed' &&
            name !== 'processing' && (
              <>
                <Text style={styles.title} testID="personalArea.identLevel.tooltip.title">
                  {t(`identLevelTips.${name}.title`)}
                </Text>
                <Text style={styles.text} testID="personalArea.identLevel.tooltip.text">
                  {t(`identLevelTips.${name}.text`)}
                </Text>
                {name !== 'denied' && (
                  <Button
                    type={ButtonType.Link}
                    title={t('identLevelTips.verifyButton')}
                    onPress={() => navigation.navigate(ProfileStackRoutes.KYC)}
                    testID="personalArea.identLevel.verify.button"
                  />
                )}
              </>
            )
          }
          testID="personalArea.identLevel"
        />
      }
      testID="personalArea.identLevel"
    />
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.ButtonSmallSemibold, color: COLORS.Text.Primary },
  text: { ...Typography.Info, color: COLORS.Text.Primary },
});
