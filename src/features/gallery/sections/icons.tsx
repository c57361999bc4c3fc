import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';
import * as allIcons from '@/shared/ui/icons';
import type { IconProps } from '@/shared/ui/icons/draw';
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

/** States that differ by more than the colour. */
const states = {
  'Checkbox, pressed': <icons.CheckboxIcon hover />,
  'Selected, pressed': <icons.CheckboxSelectedIcon hover />,
  'Favorite, chosen': <icons.FavoriteIcon fill={COLORS.Buttons.BrandClick} />,
  'Label, chosen': <icons.FavoriteLabelIcon fill={COLORS.Icons.Brand} color={COLORS.Icons.Brand} />,
  'Filter, open': <icons.FilterIcon fill={COLORS.Buttons.BrandClick} />,
  'ArrowRight, open': <icons.ArrowRightIcon style={{ transform: [{ rotate: '90deg' }] }} />,
};

/** Drawn for a light background: the play mark for a button, the card scheme's mark for a prompt. */
const onLight: readonly string[] = ['PlayIcon', 'DinaCardLogo'];

const Cell = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <View style={[styles.box, onLight.includes(name) && styles.light]}>{children}</View>
    <Text numberOfLines={1} style={styles.name}>
      {name.replace(/Icon$/, '')}
    </Text>
  </View>
);

export const iconsSection: GallerySection = {
  name: 'icons',
  title: 'Icons',
  render: () => (
    <View style={styles.grid}>
      {Object.entries(icons).map(([name, Icon]) => (
        <Cell key={name} name={name}>
          <Icon {...props[name as keyof typeof icons]} />
        </Cell>
      ))}
      {Object.entries(states).map(([name, icon]) => (
        <Cell key={name} name={name}>
          {icon}
        </Cell>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: '31%', gap: 4 },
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
