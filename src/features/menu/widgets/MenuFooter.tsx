import { Image, StyleSheet, Text, View } from 'react-native';
import { AppConfig } from '@/shared/config';
import { legalText, useTranslation } from '@/shared/i18n';
import { AdultSignIcon, COLORS, Typography } from '@/shared/ui';
import { indiaLicenseIcon } from '@/shared/ui/images';
import { linkPress } from './linkPress';

/** The legal notice of the build: licence, risk, and whom to write to. */
export function MenuFooter() {
  const { i18n } = useTranslation('menu');
  const language = i18n.resolvedLanguage;
  const { IS_KENYA, IS_NIGERIA, SUPPORT_EMAIL } = AppConfig;
  const licence = legalText(IS_KENYA ? 'kenyaLicence' : 'indiaLicence', language);

  const info = <Text style={styles.text}>{legalText('info', language)}</Text>;
  const email = SUPPORT_EMAIL ? (
    <Text
      role="link"
      onPress={linkPress(`mailto:${SUPPORT_EMAIL}`)}
      style={[styles.text, styles.email]}
      testID="menu.footer.email"
    >
      {SUPPORT_EMAIL}
    </Text>
  ) : null;
  const copyright = <Text style={[styles.text, styles.copyright]}>{legalText('copyright', language)}</Text>;

  if (IS_NIGERIA && !IS_KENYA) {
    return (
      <View style={[styles.row, styles.centered]}>
        <AdultMark width={30} height={18} />
        <View style={styles.column}>
          {info}
          {email}
          {copyright}
        </View>
      </View>
    );
  }
  return (
    <View style={styles.notice}>
      {licence ? <Text style={styles.text}>{licence}</Text> : null}
      {info}
      <View style={[styles.row, styles.bottom]}>
        <View style={styles.column}>
          {email}
          {copyright}
        </View>
        {!IS_KENYA && <Image aria-hidden source={indiaLicenseIcon} style={styles.licence} />}
        <AdultMark />
      </View>
    </View>
  );
}

const AdultMark = (size: { width?: number; height?: number }) => (
  <View accessible role="img" accessibilityLabel="18+" style={styles.mark}>
    <AdultSignIcon {...size} />
  </View>
);

const styles = StyleSheet.create({
  notice: { gap: 16, marginTop: 8 },
  row: { flexDirection: 'row', gap: 8 },
  centered: { alignItems: 'center' },
  bottom: { alignItems: 'flex-end' },
  column: { flex: 1 },
  text: { ...Typography.Info, color: COLORS.Text.Info },
  email: { color: COLORS.Text.Brand },
  copyright: { fontSize: 8 },
  licence: { width: 43.2, height: 43.2 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 54,
    height: 54,
    borderWidth: 1,
    borderColor: COLORS.Gray[30],
    borderRadius: 8,
  },
});
