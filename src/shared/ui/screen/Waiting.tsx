import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS } from '../theme';

/** A spinner, for content whose shape is not known. */
export const Waiting = () => (
  <ActivityIndicator size="large" color={COLORS.Icons.Brand} style={styles.waiting} />
);

const styles = StyleSheet.create({ waiting: { flex: 1 } });
