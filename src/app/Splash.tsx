import { ActivityIndicator, Dimensions, StatusBar, StyleSheet, View } from 'react-native';
import { isDraxaBrand } from '@/shared/config';
import { COLORS, Gradient, Logo } from '@/shared/ui';

/** Continues the system's splash until the application can show a screen. */
export function Splash() {
  const { gradientColors, backgroundColor } = COLORS.Splash;
  const content = (
    <>
      <View style={styles.logo}>
        <Logo />
      </View>
      <ActivityIndicator size="large" color={COLORS.Icons.Brand} style={styles.spinner} />
    </>
  );
  return gradientColors ? (
    <Gradient colors={gradientColors} style={styles.splash} testID="splash">
      {content}
    </Gradient>
  ) : (
    <View style={[styles.splash, { backgroundColor }]} testID="splash">
      {content}
    </View>
  );
}

// The middle of the whole screen, where the system's own splash has shown the logo.
const middle = Dimensions.get('screen').height / 2 - (StatusBar.currentHeight ?? 0);
const logoHeight = isDraxaBrand() ? 68 : 36;

const styles = StyleSheet.create({
  splash: { flex: 1, alignItems: 'center' },
  logo: { position: 'absolute', top: middle - logoHeight / 2 },
  spinner: { position: 'absolute', top: middle + logoHeight / 2 + 16 },
});
