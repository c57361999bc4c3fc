import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';
import * as images from '@/shared/ui/images';
import type { GallerySection } from '../types';

export const picturesSection: GallerySection = {
  name: 'pictures',
  title: 'Pictures',
  render: () => (
    <View style={styles.grid}>
      {Object.entries(images).map(([name, source]) => (
        <View key={name} style={styles.cell}>
          <View style={styles.frame}>
            <Image source={source} resizeMode="contain" style={styles.picture} />
          </View>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 175, padding: 8, gap: 8, borderRadius: 8, backgroundColor: COLORS.Background.Body },
  frame: { height: 130, alignItems: 'center', justifyContent: 'center' },
  // Never larger than it is.
  picture: { maxWidth: '100%', maxHeight: '100%' },
  name: { ...Typography.Info, textAlign: 'center', color: COLORS.Text.Info },
});
