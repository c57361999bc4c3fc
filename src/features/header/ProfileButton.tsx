import { StyleSheet, View } from 'react-native';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { KycDuplicateIndicator } from '@/features/kyc-duplicate';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, ProfileIcon } from '@/shared/ui';

type Props = { onPress: () => void; hideKycDuplicateAlert: boolean };

export function ProfileButton({ onPress, hideKycDuplicateAlert }: Props) {
  const { t } = useTranslation('profileStackNavigator');
  const { isDuplicate } = useKycDuplicate();
  const isMarked = isDuplicate && !hideKycDuplicateAlert;
  return (
    <View>
      <Button
        type={ButtonType.Secondary}
        accessibilityLabel={t('profile')}
        icon={<ProfileIcon />}
        iconWidth={12}
        iconHeight={12}
        onPress={onPress}
        containerStyle={[styles.button, isMarked && styles.marked]}
        testID="header.profile.button"
      />
      {isMarked && <KycDuplicateIndicator />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, paddingHorizontal: 0 },
  marked: { borderColor: COLORS.Divider.Error },
});
