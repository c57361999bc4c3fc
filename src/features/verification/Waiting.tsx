import { ActivityIndicator, StyleSheet } from 'react-native';
import { COLORS } from '@/shared/ui';

/** Until there is a page to show. */
export const Waiting = () => <ActivityIndicator color={COLORS.Icons.Brand} style={styles.waiting} />;

const styles = StyleSheet.create({ waiting: { flex: 1 } });
