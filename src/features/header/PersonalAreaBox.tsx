import { StyleSheet, Text, View } from 'react-native';
import { useProfile } from '@/entities/profile';
import { KycDuplicateIndicator } from '@/features/kyc-duplicate';
import { useTranslation } from '@/shared/i18n';
import { COLORS, PressableOpacity, ProfileIcon, Typography } from '@/shared/ui';

/** Shown in the personal area in place of the logo. */
export function PersonalAreaBox({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('profileStackNavigator');
  const firstName = useProfile((state) => state.profile?.firstName);
  const lastName = useProfile((state) => state.profile?.lastName);
  return (
    <View style={styles.row} testID="header.personalArea.container">
      <PressableOpacity
        accessibilityLabel={t('profile')}
        hitSlop={8}
        onPress={onPress}
        style={styles.box}
        testID="header.personalArea.profileIcon.button"
      >
        <ProfileIcon width={12} height={12} fill={COLORS.Icons.Brand} />
        <KycDuplicateIndicator />
      </PressableOpacity>
      <View style={styles.info} testID="header.personalArea.info">
        {firstName && lastName && (
          <Text numberOfLines={1} style={styles.name} testID="header.personalArea.name">
            {`${firstName} ${lastName}`}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: 32 },
  box: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.Icons.Brand,
    borderRadius: 8,
    backgroundColor: COLORS.Gray[10],
  },
  info: { flexShrink: 1 },
  name: { ...Typography.Info, color: COLORS.Text.Info },
});
