import { Pressable, StyleSheet, Text } from 'react-native';
import { COLORS, openSupportChat, SupportIcon, Typography } from '@/shared/ui';

export const ChatMenuButton = ({ title }: { title?: string | null }) => (
  <Pressable role="button" onPress={openSupportChat} style={styles.card} testID="menu.support.button">
    <SupportIcon />
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: COLORS.Background.Body,
  },
  title: { ...Typography.ButtonSemibold, flex: 1, paddingVertical: 12, color: COLORS.Text.Brand },
});
