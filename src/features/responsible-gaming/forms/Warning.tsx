import { StyleSheet, Text } from 'react-native';
import { COLORS, Typography, WarningPanel } from '@/shared/ui';

/** What a restriction means for the player. */
export const Warning = ({ text }: { text: string }) => (
  <WarningPanel announcement={undefined}>
    <Text style={styles.text}>{text}</Text>
  </WarningPanel>
);

const styles = StyleSheet.create({ text: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Warning } });
