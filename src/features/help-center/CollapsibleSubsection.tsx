import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ArrowUpIcon, COLORS, Collapsible, HtmlContent, Typography } from '@/shared/ui';
import type { HelpCenterSubsection } from './useHelpCenter';

/** A question that unfolds its answer. */
export function CollapsibleSubsection({ subsection }: { subsection: HelpCenterSubsection }) {
  const { id, title, content } = subsection;
  const [collapsed, setCollapsed] = useState(true);
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
        testID={`helpCenter.question.${id}`}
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
      <Collapsible collapsed={collapsed}>
        <HtmlContent html={content ?? ''} style={styles.answer} />
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Card },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...Typography.ButtonSemibold, flex: 1, color: COLORS.Text.Primary },
  down: { transform: [{ rotate: '180deg' }] },
  divider: { marginHorizontal: 16, borderBottomWidth: 0.5, borderColor: COLORS.Background.Card },
  visibleDivider: { borderColor: COLORS.Divider.Standard },
  answer: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 12 },
});
