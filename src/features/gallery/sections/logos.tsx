import { StyleSheet, View } from 'react-native';
import { COLORS, Logo } from '@/shared/ui';
import { LogoDraxa } from '@/shared/ui/icons/logos/draxa';
import { LogoOrvane } from '@/shared/ui/icons/logos/orvane';
import { LogoQuenza } from '@/shared/ui/icons/logos/quenza';
import { LogoRumbo88 } from '@/shared/ui/icons/logos/rumbo88';
import { LogoTamsic } from '@/shared/ui/icons/logos/tamsic';
import type { GallerySection } from '../types';

export const logosSection: GallerySection = {
  name: 'logos',
  title: 'Logos',
  render: () => (
    <>
      <View style={styles.own}>
        <Logo />
      </View>
      {[LogoOrvane, LogoTamsic, LogoRumbo88, LogoDraxa, LogoQuenza].map((BrandLogo) => (
        <View key={BrandLogo.name} style={styles.row}>
          <BrandLogo />
          <BrandLogo width={80} />
        </View>
      ))}
    </>
  ),
};

const styles = StyleSheet.create({
  own: { alignItems: 'center', padding: 40, backgroundColor: COLORS.Splash.backgroundColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: COLORS.Background.Body,
  },
});
