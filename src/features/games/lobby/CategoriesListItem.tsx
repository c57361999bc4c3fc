import type { ComponentType } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { isSvgAddress } from '@/shared/lib/urls';
import { AllGamesIcon, COLORS, ServerPicture, SvgUriColored, Typography } from '@/shared/ui';

const LONGEST_NAME = 15;
const ICON = 24;

type Props = {
  name: string;
  iconUrl?: string | null;
  /** Drawn where there is no address. */
  Icon?: ComponentType<{ color?: string }>;
  isActive: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
};

/** One chip of the lobby's row. The chosen one takes the brand's colour, its picture too. */
export function CategoriesListItem({ name, iconUrl, Icon = AllGamesIcon, isActive, ...press }: Props) {
  const brand = isActive ? COLORS.Icons.Brand : undefined;
  return (
    <Pressable
      {...press}
      role="tab"
      aria-selected={isActive}
      accessibilityLabel={name}
      style={[styles.chip, isActive && styles.active]}
    >
      <View style={styles.icon}>
        {!iconUrl ? (
          <Icon color={brand} />
        ) : brand && isSvgAddress(iconUrl) ? (
          <SvgUriColored uri={iconUrl} width={ICON} height={ICON} color={brand} />
        ) : (
          <ServerPicture uri={iconUrl} width={ICON} />
        )}
      </View>
      <Text maxFontSizeMultiplier={1.3} style={[styles.name, isActive && styles.activeName]}>
        {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  active: { backgroundColor: COLORS.Background.Card },
  icon: { width: ICON, height: ICON, alignItems: 'center', justifyContent: 'center' },
  name: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Primary },
  activeName: { color: COLORS.Text.Brand },
});
