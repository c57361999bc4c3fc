import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { Logo, LogoSign, PressableOpacity, SvgUriColored } from '@/shared/ui';
import { LOGO_HEIGHT, LOGO_MAX_WIDTH } from './constants';
import { useHeaderLogo } from './useHeaderLogo';

const SIGN_HEIGHT = 28;
/** With less of the logo's width its name can't be read any more. */
const READABLE_SHARE = 0.7;

/**
 * The logo that the server names for this brand, until then the built-in one. A press opens the home. Without enough
 * room for the name, only the brand's sign is shown.
 */
export function HeaderLogo({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('navigation');
  const url = useAppConfig().config?.icons?.header?.url ?? undefined;
  const { isSvg, width = LOGO_MAX_WIDTH, height } = useHeaderLogo(url);
  const [room, setRoom] = useState(width);
  const own = (
    <Logo width="100%" height={height} preserveAspectRatio="xMinYMid meet" testID="header.logo.icon" />
  );
  return (
    <PressableOpacity
      accessibilityLabel={t('home')}
      hitSlop={8}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      onPress={onPress}
      style={[styles.button, { maxWidth: width }]}
      testID="header.logo.button"
    >
      <View style={styles.logo}>
        {room < READABLE_SHARE * width ? (
          <LogoSign height={SIGN_HEIGHT} testID="header.logo.sign" />
        ) : !url ? (
          own
        ) : isSvg ? (
          <SvgUriColored
            uri={url}
            width="100%"
            height={height}
            preserveColors
            fallback={own}
            testID="header.logo.icon"
          />
        ) : (
          <Image
            source={{ uri: url }}
            resizeMode="contain"
            style={{ width: '100%', height }}
            testID="header.logo.icon"
          />
        )}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  // The logo shrinks to make room for the actions: a cut balance misleads, a smaller logo does not.
  button: { flexGrow: 1, flexBasis: 32, height: LOGO_HEIGHT, justifyContent: 'center' },
  logo: { pointerEvents: 'none' },
});
