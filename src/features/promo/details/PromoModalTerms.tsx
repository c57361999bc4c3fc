import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { ArrowUpIcon, COLORS, Collapsible, HtmlContent, Typography } from '@/shared/ui';

type Props = {
  rulesText: string;
  /** Scrolls the details so far that the view shows. */
  reveal: (view: View | null) => void;
};

const TEXT_TAGS = { a: { color: COLORS.Text.Brand } };

/** The terms, folded until somebody wants to read them. */
export function PromoModalTerms({ rulesText, reveal }: Props) {
  const { t } = useTranslation('promo');
  const [collapsed, setCollapsed] = useState(true);
  const box = useRef<View>(null);
  if (!rulesText.trim()) return null;
  return (
    <View ref={box} style={styles.box} testID="promo-bonusRulesTextModal">
      <Pressable
        role="button"
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
        testID="promo-bonusRulesTextModal.toggle"
      >
        <Text style={styles.title}>{t('termsAndConditions')}</Text>
        <ArrowUpIcon
          width={12}
          height={12}
          color={collapsed ? COLORS.Icons.Tertiary : COLORS.Icons.Primary}
          style={collapsed && styles.down}
        />
      </Pressable>
      <Collapsible collapsed={collapsed} onUnfolded={() => reveal(box.current)}>
        <View style={styles.divider} />
        <HtmlContent html={rulesText} tagsStyles={TEXT_TAGS} style={styles.text} />
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Card },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
  title: { ...Typography.ButtonSemibold, flexShrink: 1, color: COLORS.Text.Primary },
  down: { transform: [{ rotate: '180deg' }] },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 16,
    backgroundColor: COLORS.Divider.Standard,
  },
  text: { padding: 16, paddingBottom: 6 },
});
