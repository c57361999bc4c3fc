import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProviderSelector } from '@/entities/games';
import { GamesStackRoutes, MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { COLORS } from '@/shared/ui';
import { TabContent, TabContentSkeleton } from '../tabs/TabContent';
import { TABS_BAR_HEIGHT, TabsBar } from '../tabs/TabsBar';
import { useHasChosenTab, useTabsSection } from '../tabs/useTabsSection';
import type { SectionKind, SectionProps } from './SectionFrame';

function Tabs({ section }: SectionProps) {
  const { tabs, activeTab, hasCategories, selectTab } = useTabsSection(section);
  if (tabs.length === 0) return null;
  return (
    <View style={styles.section} testID="cms-tabs.section">
      <TabsBar tabs={tabs} activeSlug={activeTab?.slug} onSelect={selectTab} />
      {hasCategories && <Search />}
      {activeTab && <TabContent key={activeTab.slug} tab={activeTab} />}
    </View>
  );
}

function Search() {
  const navigation = useNavigation();
  const open = (screen: typeof GamesStackRoutes.Search | typeof GamesStackRoutes.Providers) =>
    navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Games, params: { screen } });
  return (
    <ProviderSelector
      onSearchPress={() => open(GamesStackRoutes.Search)}
      onProvidersPress={() => open(GamesStackRoutes.Providers)}
      searchTestID="cms-tabs.search"
      containerStyle={styles.search}
    />
  );
}

const TabsSkeleton = ({ section }: SectionProps) => (
  <View style={styles.section} testID="cms-tabs.loading">
    <View style={styles.bar} />
    <View style={[styles.bar, styles.searchBar]} />
    {useHasChosenTab(section.id) && <TabContentSkeleton />}
  </View>
);

export const TabsSection: SectionKind = { name: 'CmsTabsSection', Content: Tabs, Skeleton: TabsSkeleton };

const styles = StyleSheet.create({
  section: { gap: 16, marginBottom: 24 },
  search: { paddingHorizontal: 16 },
  bar: {
    height: TABS_BAR_HEIGHT,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: COLORS.Background.Card,
  },
  searchBar: { height: 40, borderRadius: 8 },
});
