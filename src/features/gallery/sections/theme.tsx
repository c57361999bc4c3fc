import { StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';
import type { GallerySection } from '../types';

type Swatch = readonly [name: string, color: string];

/** The groups of the palette that hold plain colours. */
const groups = Object.entries(COLORS).flatMap(([group, tokens]): [string, Swatch[]][] => {
  if (typeof tokens !== 'object') return [];
  const colors = Object.entries(tokens).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  return colors.length > 0 ? [[group, colors]] : [];
});

export const themeSection: GallerySection = {
  name: 'theme',
  title: 'Colours and text styles',
  render: () => (
    <>
      {Object.entries(Typography).map(([name, style]) => (
        <Text key={name} style={[style, styles.text]}>
          {name} 1,234.50
        </Text>
      ))}
      {groups.map(([group, colors]) => (
        <View key={group} style={styles.group}>
          <Text style={styles.groupTitle}>{group}</Text>
          <View style={styles.swatches}>
            {colors.map(([name, color]) => (
              <View key={name} style={styles.swatch}>
                <View style={[styles.color, { backgroundColor: color }]} />
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ))}
    </>
  ),
};

const styles = StyleSheet.create({
  text: { color: COLORS.Text.Primary },
  group: { gap: 8 },
  groupTitle: { ...Typography.TitleBold, color: COLORS.Text.Primary },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 76, gap: 4 },
  color: { height: 36, borderRadius: 6, borderWidth: 1, borderColor: COLORS.Divider.Standard },
  name: { ...Typography.Info, color: COLORS.Text.Info },
});
