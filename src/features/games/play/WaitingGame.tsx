import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/ui';

export const WaitingGame = () => (
  <View style={styles.centre}>
    <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
  </View>
);

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
