import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Logo, Typography } from '@/shared/ui';
import { draxaMaintenancePicture } from '@/shared/ui/images';

/** The Draxa brand's page for a site out of service. */
export function DraxaSiteMaintenance({ container }: { container?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation('unavailablePaymentMethods');
  return (
    <View style={[styles.page, container]} testID="maintenance.draxa">
      <View style={styles.bar}>
        <Logo width={140} height={48} />
      </View>
      <View style={styles.notice}>
        <Text style={styles.title}>{t('draxaSiteHeader')}</Text>
        <Text style={styles.text}>{t('draxaSiteContent')}</Text>
        <Image source={draxaMaintenancePicture} style={styles.illustration} resizeMode="contain" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.Background.Black },
  bar: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: COLORS.Background.Body },
  notice: { flexShrink: 1, alignItems: 'center', marginTop: 72, paddingHorizontal: 16 },
  title: {
    ...Typography.Headline1Bold,
    color: COLORS.Text.Primary,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  text: { ...Typography.BodyRegular, marginTop: 16, color: COLORS.Text.Primary, textAlign: 'center' },
  illustration: { flexShrink: 1, width: 246, height: 216, marginTop: 52 },
});
