import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import {
  CategoryPreviewBlock,
  FAVORITES,
  GamesBlockSkeleton,
  getCategoryIconUrlBySlug,
  STRIP_ITEM_SIZE,
  useFavoritesGames,
  useGamesByCategoryStore,
  useLobbyNavigationCategories,
} from '@/entities/games';
import { type CasinoTabStackParamList, CasinoTabStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { Screen } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';
import { type CasinoTab, getTabCategories, hasTwoRows, useCasinoTabs } from './useCasinoTabs';

type Route = RouteProp<CasinoTabStackParamList, typeof CasinoTabStackRoutes.CasinoTabMain>;

/** A tab of the casino that has a place of its own in the tab bar. */
export function CasinoTabScreen() {
  const { t } = useTranslation('casinoTabScreen');
  const { customSlug } = useRoute<Route>().params;
  const casino = useCasinoTabs();
  const tab = casino.tabs.find(({ slug }) => slug === customSlug);
  const isKnown = casino.hasData || casino.timestamp !== undefined;
  return (
    <Screen
      isWide
      scrolls={false}
      header={{
        title: tab?.name ?? (isKnown ? t('notFound') : ''),
        withBackBtn: false,
        testID: 'casino-tab-screen.header',
      }}
      load={{ ...casino, data: isKnown ? [tab] : undefined }}
      placeholder={<Placeholder />}
      isEmpty={() => !tab}
      empty={<NoGames title={t('notFoundMessage')} />}
      testID="casino-tab-screen"
    >
      {([found]) => found && <Categories tab={found} />}
    </Screen>
  );
}

/** The tab's categories as strips. Only when all have answered is it known that none has games. */
function Categories({ tab }: { tab: CasinoTab }) {
  const { t } = useTranslation('casinoTabScreen');
  const navigation = useNavigation<NavigationProp<CasinoTabStackParamList>>();
  const { lobbyCategories } = useLobbyNavigationCategories();
  const categories = getTabCategories(tab);
  const slugs = categories.map(({ categorySlug }) => categorySlug);
  const favorites = useFavoritesGames({ skip: !slugs.includes(FAVORITES) });
  const ofServer = slugs.filter((slug) => slug !== FAVORITES).join();
  const hasNoGames = useGamesByCategoryStore(({ categories: held }) =>
    ofServer.split(',').every((slug) => {
      const entry = lookUp(held, slug);
      return !slug || (entry?.timestamp !== undefined && !entry.loading && entry.games.length === 0);
    }),
  );
  const isEmpty = hasNoGames && (!slugs.includes(FAVORITES) || favorites.data?.length === 0);

  useEffect(() => {
    const { categories: held, loadWithCache } = useGamesByCategoryStore.getState();
    for (const slug of ofServer.split(',')) {
      if (!lookUp(held, slug)?.initialized) void loadWithCache(slug, 10);
    }
  }, [ofServer]);

  if (isEmpty) return <NoGames title={t('emptyMessage')} />;
  return (
    <FlatList
      data={categories}
      keyExtractor={({ categorySlug }) => categorySlug}
      renderItem={({ item: { categorySlug, categoryName, displayMethod } }) => (
        <CategoryPreviewBlock
          categorySlug={categorySlug}
          title={categoryName}
          iconUrl={getCategoryIconUrlBySlug(categorySlug, lobbyCategories)}
          itemSize={STRIP_ITEM_SIZE}
          twoRows={hasTwoRows(displayMethod)}
          buttonTop
          favorites={favorites}
          buttonHandler={() =>
            navigation.navigate(CasinoTabStackRoutes.CasinoTabCategoryGames, {
              categorySlug,
              categoryTitle: categoryName ?? '',
            })
          }
        />
      )}
      showsVerticalScrollIndicator={false}
      initialNumToRender={3}
      windowSize={5}
      testID="casino-tab-screen.list"
    />
  );
}

const Placeholder = () => (
  <View testID="casino-tab-screen.loading">
    <GamesBlockSkeleton horizontal skeletonTitle itemSize={STRIP_ITEM_SIZE} />
    <GamesBlockSkeleton horizontal skeletonTitle itemSize={STRIP_ITEM_SIZE} />
  </View>
);
