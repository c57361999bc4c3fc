import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { GameV2 } from '@/entities/games';
import {
  ArrowRightIcon,
  COLORS,
  Collapsible,
  HtmlContent,
  PressableOpacity,
  Tag,
  Typography,
} from '@/shared/ui';

type Props = { seo: GameV2['seo']; gameName: string; provider: string };

/** Who made the game, and what there is to read about it. */
export function Seo({ seo, gameName, provider }: Props) {
  const [collapsed, setCollapsed] = useState(true);
  return (
    <View style={styles.card}>
      <PressableOpacity
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={styles.header}
        testID="game-screen.seo"
      >
        <Text numberOfLines={2} style={styles.name}>
          {gameName}
        </Text>
        {provider ? (
          <Tag text={provider} color={COLORS.Background.Tag} containerStyle={styles.provider} />
        ) : null}
        <ArrowRightIcon
          color={collapsed ? COLORS.Icons.Tertiary : COLORS.Icons.Brand}
          style={collapsed ? styles.down : styles.up}
        />
      </PressableOpacity>
      <Collapsible collapsed={collapsed}>
        <View style={styles.body}>
          {seo?.titleH1 ? <Text style={styles.title}>{seo.titleH1}</Text> : null}
          {seo?.seoText ? <HtmlContent html={seo.seoText} withLinks={false} /> : null}
        </View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 16, backgroundColor: COLORS.Background.Card },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  name: { ...Typography.Headline3Bold, flex: 1, color: COLORS.Text.Primary },
  provider: { flexShrink: 1 },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
  body: {
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderColor: COLORS.Divider.Standard,
  },
  title: { ...Typography.TitleBold, color: COLORS.Text.Primary },
});
