import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonText } from '@/shared/ui';
import { getTileHeight } from './GameTile';

/** Stands for a tile that is still loading. */
export const GameItemSkeleton = memo(({ width }: { width: number }) => (
  <View style={{ width, height: getTileHeight(width) }}>
    <Skeleton width={width} height={width} borderRadius={16} />
    <View style={styles.texts}>
      <SkeletonText width={Math.min(60, width)} height={12} />
      <SkeletonText width={Math.min(100, width)} height={16} />
    </View>
  </View>
));

const styles = StyleSheet.create({ texts: { gap: 4, marginTop: 8 } });
