import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import { CategoryTitleRow } from '@/entities/games';
import { COLORS, FavoriteLabelIcon, PressableOpacity, Typography } from '@/shared/ui';
import type { CmsSectionTab } from './model';

type Props = { tabs: CmsSectionTab[]; activeSlug: string | undefined; onSelect: (slug: string) => void };

/** The section's tabs in a strip, which scrolls the chosen one to the middle. */
export function TabsBar({ tabs, activeSlug, onSelect }: Props) {
  const list = useRef<FlatList<CmsSectionTab>>(null);
  const activeIndex = tabs.findIndex(({ slug }) => slug === activeSlug);
  useEffect(() => {
    if (activeIndex >= 0)
      list.current?.scrollToIndex({ index: activeIndex, viewPosition: 0.5, animated: true });
  }, [activeIndex]);

  return (
    <FlatList
      ref={list}
      role="tablist"
      horizontal
      data={tabs}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <TabButton tab={item} active={item.slug === activeSlug} onPress={() => onSelect(item.slug)} />
      )}
      // The tab is not measured yet, so its position is estimated.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: Math.max(0, index * averageItemLength), animated: true })
      }
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      testID="cms-tabs.list"
    />
  );
}

type ButtonProps = { tab: CmsSectionTab; active: boolean; onPress: () => void };

function TabButton({ tab: { title, slug, iconUrl, isFavorites }, active, onPress }: ButtonProps) {
  const titleStyle = [styles.title, active && styles.activeTitle];
  return (
    <PressableOpacity
      role="tab"
      aria-selected={active}
      aria-label={title}
      onPress={onPress}
      style={[styles.tab, active && styles.activeTab]}
      testID={`cms-tabs.tab.${slug}`}
    >
      {isFavorites ? (
        <>
          <FavoriteLabelIcon color={active ? COLORS.Icons.Brand : COLORS.Icons.Primary} />
          <Text numberOfLines={1} style={titleStyle}>
            {title}
          </Text>
        </>
      ) : (
        <CategoryTitleRow
          title={title}
          iconUrl={iconUrl}
          titleStyle={titleStyle}
          containerStyle={styles.label}
        />
      )}
    </PressableOpacity>
  );
}

export const TABS_BAR_HEIGHT = 48;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: TABS_BAR_HEIGHT },
  tabs: {
    flexGrow: 1,
    padding: 4,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: COLORS.Background.Body,
  },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    maxWidth: 180,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  activeTab: { backgroundColor: COLORS.Background.Card },
  label: { flexGrow: 0, flexShrink: 1 },
  title: {
    ...Typography.ButtonSmallRegular,
    fontWeight: '400',
    // As wide as its text: the strip has no fixed width to share.
    flex: undefined,
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: 'auto',
    color: COLORS.Text.Primary,
  },
  activeTitle: { color: COLORS.Text.Brand },
});
