import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { AttentionIcon, COLORS, CrossIcon, Tooltip, Typography } from '@/shared/ui';

/** Beside the status of a withdrawal that waits for the verification of a DinaCard. */
export function DinaVerificationHint({ testID }: { testID: string }) {
  const { t } = useTranslation('transactions');
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const [visible, setVisible] = useState(false);

  const navigateToPayments = () => {
    setVisible(false);
    navigation.navigate(ProfileStackRoutes.Payments);
  };

  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-expanded={visible}
        accessibilityLabel={t('dinaHint.open')}
        hitSlop={8}
        onPress={() => setVisible(!visible)}
        testID={`${testID}.button`}
      >
        <AttentionIcon width={16} height={16} color={COLORS.State.Orange} />
      </Pressable>
      <Tooltip
        visible={visible}
        arrowPlacement="top"
        iconPositionRight={12}
        top={24}
        right={-8}
        style={styles.bubble}
        testID={`${testID}.tooltip`}
      >
        <Pressable
          role="button"
          accessibilityLabel={t('dinaHint.close')}
          hitSlop={8}
          onPress={() => setVisible(false)}
          style={styles.close}
          testID={`${testID}.tooltip.close`}
        >
          <CrossIcon width={16} height={16} color={COLORS.Icons.Tertiary} />
        </Pressable>
        <Text style={styles.text} testID={`${testID}.tooltip.text`}>
          {t('dinaHint.text')}
        </Text>
        <Text
          role="link"
          onPress={navigateToPayments}
          style={styles.link}
          testID={`${testID}.tooltip.verify`}
        >
          {t('dinaHint.verify')}
        </Text>
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', zIndex: 20, overflow: 'visible' },
  bubble: { width: 210, borderRadius: 8, padding: 12, elevation: 10, zIndex: 20 },
  close: { position: 'absolute', top: 8, right: 8, zIndex: 1 },
  text: { ...Typography.Info, color: COLORS.Text.Primary, paddingRight: 16, marginBottom: 8 },
  link: { ...Typography.Info, color: COLORS.Text.Brand, textDecorationLine: 'underline' },
});
