import { StyleSheet, View } from 'react-native';
import { BannerCarousel, BannerCarouselType } from '@/entities/banner';
import { CategoryTitleRow, FAVORITES, ProviderSelector } from '@/entities/games';
import { useTranslation } from '@/shared/i18n';
import {
  ArrowRightIcon,
  COLORS,
  PressableOpacity,
  reportBroken,
  withErrorBoundaryAndSuspense,
} from '@/shared/ui';
import type { CasinoTab } from '../tabs/useCasinoTabs';
import { CategoriesList } from './CategoriesList';
import type { LobbySelection, SelectedCategory } from './useLobbySelection';

type Props = {
  tabs: CasinoTab[];
  tabsLoading: boolean;
  selectedTab: CasinoTab | undefined;
  selectedCategory: SelectedCategory | undefined;
  select: (selection: LobbySelection) => void;
  /** Takes away the category; the tab stays. */
  clearCategory: () => void;
};

const BannersWithBoundary = withErrorBoundaryAndSuspense(
  () => <BannerCarousel screen={BannerCarouselType.LobbyBanners} containerStyle={styles.banners} />,
  { onError: (error, info) => reportBroken('BannerCarousel', error, info) },
);

/** What stands above the lobby's games: the ways to choose among them, and what is chosen. */
export function ListHeader(props: Props) {
  const { tabs, tabsLoading, selectedTab, selectedCategory, select, clearCategory } = props;
  const selected = selectedCategory?.slug === FAVORITES ? FAVORITES : selectedTab?.slug;
  return (
    <View style={styles.header}>
      <BannersWithBoundary />
      <CategoriesList tabs={tabs} loading={tabsLoading} selected={selected ?? undefined} select={select} />
      <ProviderSelector containerStyle={styles.inset} searchTestID="games.search" />
      {selectedCategory && <SelectedCategoryTitle category={selectedCategory} onBack={clearCategory} />}
    </View>
  );
}

function SelectedCategoryTitle({ category, onBack }: { category: SelectedCategory; onBack: () => void }) {
  const { t } = useTranslation('stackNavigator');
  const isFavorites = category.slug === FAVORITES;
  return (
    <View style={[styles.title, styles.inset]}>
      {!isFavorites && (
        <PressableOpacity
          accessibilityLabel={t('back')}
          hitSlop={20}
          onPress={onBack}
          style={styles.back}
          testID="games.selected-category.back"
        >
          <ArrowRightIcon width={16} height={16} color={COLORS.Icons.Brand} style={styles.arrow} />
        </PressableOpacity>
      )}
      <CategoryTitleRow
        title={category.title}
        iconUrl={category.iconUrl}
        testID={`games.selected-category.${category.slug}.title`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The list has margins for its rows; the chips run from edge to edge.
  header: { gap: 16, marginTop: 16, marginBottom: 24, marginHorizontal: -16 },
  // The header's gap replaces it.
  banners: { marginBottom: 0 },
  inset: { marginHorizontal: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  back: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  arrow: { transform: [{ rotate: '180deg' }] },
});
