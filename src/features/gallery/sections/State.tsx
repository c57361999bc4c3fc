import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';

type Props = { name: string; children: ReactNode; style?: StyleProp<ViewStyle> };

/** One state of a component under its name. */
export const State = ({ name, children, style }: Props) => (
  <View style={styles.state}>
    <Text style={styles.name}>{name}</Text>
    <View style={style}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  state: { gap: 6, marginBottom: 8 },
  name: { ...Typography.Info, color: COLORS.Gray[60] },
});
