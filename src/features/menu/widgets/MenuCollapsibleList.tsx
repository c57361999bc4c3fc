import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, Collapsible, SeparatedList, type SeparatedListEntry } from '@/shared/ui';
import { linkPress } from './linkPress';
import { MenuCollapsibleListHeader } from './MenuCollapsibleListHeader';

export type MenuEntry = SeparatedListEntry & {
  /** Of the group's first entry: pressing it opens the link, and only the arrow unfolds the group. */
  deeplink?: string | null;
};

type Props = { data: readonly [MenuEntry, ...MenuEntry[]]; firstItemColored?: boolean };

/** A group of rows that unfolds under its first entry. */
export function MenuCollapsibleList({ data: [head, ...rows], firstItemColored = false }: Props) {
  const [collapsed, setCollapsed] = useState(true);
  const toggle = () => setCollapsed(!collapsed);
  const openLink = linkPress(head.deeplink);
  return (
    <View style={[styles.group, (firstItemColored || !collapsed) && styles.raised]}>
      <MenuCollapsibleListHeader
        title={head.title}
        Icon={head.icon}
        iconUrl={head.iconUrl}
        additionalInfo={head.additionalInfo}
        collapsed={collapsed}
        onPress={openLink ?? toggle}
        onPressIcon={openLink && toggle}
        testID={head.testID}
      />
      <Collapsible collapsed={collapsed}>
        <SeparatedList data={rows} style={styles.rows} />
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderRadius: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Body },
  raised: { backgroundColor: COLORS.Background.Card },
  rows: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
