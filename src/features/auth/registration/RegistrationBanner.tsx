import { Image, StyleSheet, Text, View } from 'react-native';
import type { RemoteAppConfig } from '@/entities/app-config';
import { COLORS, ServerPicture, Typography } from '@/shared/ui';
import { registrationBannerPicture } from '@/shared/ui/images';

type Props = NonNullable<RemoteAppConfig['registrationBanner']>;

export function RegistrationBanner({ title, subtitle, text, image }: Props) {
  const url = image?.url?.trim();
  return (
    <View style={styles.column} testID="auth.register.banner">
      {title ? (
        <Text style={styles.title} testID="auth.register.banner.title">
          {title}
        </Text>
      ) : null}
      <View style={styles.card} testID="auth.register.banner.card">
        {url ? (
          <ServerPicture uri={url} width={46} testID="auth.register.banner.image" />
        ) : (
          <Image
            aria-hidden
            source={registrationBannerPicture}
            resizeMode="contain"
            style={styles.picture}
            testID="auth.register.banner.image"
          />
        )}
        <View style={styles.texts}>
          {subtitle ? (
            <Text style={styles.subtitle} testID="auth.register.banner.subtitle">
              {subtitle}
            </Text>
          ) : null}
          {text ? (
            <Text style={styles.text} testID="auth.register.banner.text">
              {text}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  title: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  card: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: COLORS.Buttons.BrandHover,
  },
  picture: { width: 46, height: 46 },
  texts: { flex: 1 },
  subtitle: { ...Typography.TitleBold, color: COLORS.Text.Secondary },
  text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Secondary },
});
