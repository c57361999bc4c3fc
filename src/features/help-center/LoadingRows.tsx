import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/shared/ui';

export const LoadingRows = () => (
  <View style={styles.rows}>
    <Skeleton height={50} borderRadius={16} />
    <Skeleton height={50} borderRadius={16} />
    <Skeleton height={50} borderRadius={16} />
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 8 } });
