import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS } from '../theme';

/** Takes the place of content whose shape nobody can foretell. */
export const Waiting = () => (
  <ActivityIndicator size="large" color={COLORS.Icons.Brand} style={styles.waiting} />
);

const styles = StyleSheet.create({ waiting: { flex: 1 } });
