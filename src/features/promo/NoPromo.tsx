import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';
import { promoEmptyPicture } from '@/shared/ui/images';

/** The promo screen when the casino offers nothing. */
export function NoPromo() {
  const { t } = useTranslation('promo');
  return (
    <View style={styles.screen} testID="promo-screen.empty">
      <Text role="heading" style={styles.title}>
        {t('defaultTitle')}
      </Text>
      <Image aria-hidden source={promoEmptyPicture} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{t('empty.text')}</Text>
      <Text style={styles.secondaryText}>{t('empty.secondaryText')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 12 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  picture: { width: '100%', maxWidth: 340, aspectRatio: 1.07, marginHorizontal: 37, alignSelf: 'center' },
  text: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  secondaryText: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
});
