import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Collapsible } from '../collapsible';
import { ArrowUpIcon } from '../icons';
import { COLORS, Typography } from '../theme';

type Props = {
  title: string;
  children: ReactNode;
  /** The card has reached its full height. */
  onUnfolded?: (card: View | null) => void;
  testID?: string;
  toggleTestID?: string;
};

/** A card that shows its title only; a press unfolds the rest. */
export function FoldingCard({ title, children, onUnfolded, testID, toggleTestID }: Props) {
  const [collapsed, setCollapsed] = useState(true);
  const card = useRef<View>(null);
  return (
    <View ref={card} style={styles.card} testID={testID}>
      <Pressable
        role="button"
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
        testID={toggleTestID}
      >
        <Text style={styles.title}>{title}</Text>
        <ArrowUpIcon
          width={12}
          height={12}
          color={collapsed ? COLORS.Icons.Tertiary : COLORS.Icons.Primary}
          style={collapsed && styles.down}
        />
      </Pressable>
      <View style={[styles.divider, !collapsed && styles.visibleDivider]} />
      <Collapsible collapsed={collapsed} onUnfolded={() => onUnfolded?.(card.current)}>
        <View style={styles.content}>{children}</View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Card },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...Typography.ButtonSemibold, flex: 1, minWidth: 0, color: COLORS.Text.Primary },
  down: { transform: [{ rotate: '180deg' }] },
  divider: { marginHorizontal: 16, borderBottomWidth: 0.5, borderColor: COLORS.Background.Card },
  visibleDivider: { borderColor: COLORS.Divider.Standard },
  content: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 6 },
});
