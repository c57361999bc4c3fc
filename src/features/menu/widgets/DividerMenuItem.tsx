import { StyleSheet, Text } from 'react-native';
import { COLORS, Typography } from '@/shared/ui';

export const DividerMenuItem = ({ text }: { text?: string | null }) =>
  text ? (
    <Text role="heading" style={styles.caption}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({ caption: { ...Typography.Info, color: COLORS.Text.Info } });
