import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS, gradientStyle, ServerPicture, Typography } from '@/shared/ui';
import { linkPress } from './linkPress';

type Props = {
  text?: string | null;
  title?: string | null;
  iconUrl?: string | null;
  deeplink?: string | null;
  startColor?: string | null;
  endColor?: string | null;
  textColor?: string | null;
  titleColor?: string | null;
  testID?: string;
};

export function BannerMenuItem({ text, title, iconUrl, deeplink, testID, ...colors }: Props) {
  const gradient = gradientStyle({
    colors: [colors.startColor || COLORS.Brand.Purple, colors.endColor || COLORS.Other.BlueLight],
  });
  const onPress = linkPress(deeplink);
  return (
    <Pressable
      role={onPress && 'link'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, gradient]}
      testID={testID}
    >
      {iconUrl ? <ServerPicture uri={iconUrl} width={78} height={60} style={styles.picture} /> : null}
      <View style={styles.texts}>
        {title ? (
          <Text style={[styles.title, { color: colors.titleColor || COLORS.Text.Primary }]}>{title}</Text>
        ) : null}
        <Text style={[styles.text, { color: colors.textColor || COLORS.Text.Primary }]}>{text}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 70, borderRadius: 16 },
  picture: { marginLeft: 5 },
  texts: { flex: 1, gap: 4, paddingVertical: 8, paddingRight: 12 },
  title: Typography.Info,
  text: Typography.TitleBold,
});
