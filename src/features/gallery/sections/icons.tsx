import { StyleSheet, Text, View } from 'react-native';
import * as allIcons from '@/shared/ui/icons';
import type { IconProps } from '@/shared/ui/icons/draw';
import { COLORS, Typography } from '@/shared/ui/theme';
import type { GallerySection } from '../types';

const { Logo, LogoOrvane, LogoRumbo88, LogoTamsic, ...icons } = allIcons;

/** What callers pass to the icons that show nothing, or hide in the ground, without it. */
const props: Partial<Record<keyof typeof icons, IconProps>> = {
  CloseIcon: { color: COLORS.Icons.Brand },
  DotIcon: { color: COLORS.Icons.Tertiary },
  GamesTabIcon: { fill: COLORS.Icons.Brand },
  HeaderFooterIcon: { color: COLORS.Background.Card },
  HomeTabIcon: { fill: COLORS.Icons.Primary },
  MenuTabIcon: { stroke: COLORS.Icons.Primary },
  PromoTabIcon: { fill: COLORS.Icons.Primary },
  SearchIcon: { color: COLORS.Icons.Tertiary },
  SearchTabIcon: { fill: COLORS.Icons.Primary },
  SportTabIcon: { fill: COLORS.Icons.Primary },
};

/** Drawn for a light ground: the play mark for a button, the card scheme's mark for a prompt. */
const onLight: readonly string[] = ['PlayIcon', 'DinaCardLogo'];

export const iconsSection: GallerySection = {
  name: 'icons',
  title: 'Icons',
  render: () => (
    <View style={styles.grid}>
      {Object.entries(icons).map(([name, Icon]) => (
        <View key={name} style={styles.cell}>
          <View style={[styles.box, onLight.includes(name) && styles.light]}>
            <Icon {...props[name as keyof typeof icons]} />
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {name.replace(/Icon$/, '')}
          </Text>
        </View>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 83, gap: 4 },
  box: {
    height: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.Background.Body,
  },
  light: { backgroundColor: COLORS.White },
  name: { ...Typography.BadgeBold, textAlign: 'center', color: COLORS.Text.Info },
});
