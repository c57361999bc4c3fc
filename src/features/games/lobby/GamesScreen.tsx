import { useEffect } from 'react';
import { useBannerStore } from '@/entities/banner';
import {
  FAVORITES,
  getCategoryIconUrlBySlug,
  type PlacedCategory,
  refetchLoadedCategories,
  useLobbyNavigationCategories,
  useMainCategories,
} from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { sendAppMetricaGamesTabOpenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { keepGood } from '@/shared/lib/keepGood';
import { PagedList, Screen } from '@/shared/ui';
import { type CasinoTab, getTabCategories, hasTwoRows, useCasinoTabs } from '../tabs/useCasinoTabs';
import { toGameRows } from '../ui/GamesRow';
import { NoGames } from '../ui/NoGames';
import { ListFooter } from './ListFooter';
import { ListHeader } from './ListHeader';
import {
  getLobbyRowKey,
  getLobbyRowType,
  LOBBY_COLUMNS,
  LobbyRow,
  type LobbyRowData,
  type Preview,
} from './LobbyRow';
import { useLobbyGames } from './useLobbyGames';
import { findTab, useLobbySelection } from './useLobbySelection';

type Props = {
  /** Asks again whether the CMS has a lobby. */
  onRefreshCmsLayout?: () => Promise<unknown>;
};

/** The application's own lobby, for casinos without one in the CMS. */
export function GamesScreen({ onRefreshCmsLayout }: Props) {
  const { t } = useTranslation('lobbyNavigation');
  const isAuth = useAuth((state) => state.isAuth);
  const casino = useCasinoTabs();
  const { selection, select } = useLobbySelection(casino.tabs);
  const lobby = useLobbyNavigationCategories();
  const placement = useMainCategories();

  // Only players have favourites: a visitor sees the whole casino.
  const category = selection.category?.slug === FAVORITES && !isAuth ? undefined : selection.category;
  const tab = findTab(casino.tabs, selection.tab);
  const { pages, isLoadingRest, favorites, chosen } = useLobbyGames({ category, tab });

  const tabSlug = tab?.slug;
  useEffect(() => {
    if (tabSlug) sendAppMetricaGamesTabOpenEvent(tabSlug);
  }, [tabSlug]);

  // Later lists have the newer pictures.
  const icons = keepGood([
    placement.searchNavMenuCategory,
    ...placement.mainCategories,
    ...lobby.lobbyCategories,
  ]);
  const previews = getPreviews(tab, lobby.lobbyCategories).map((preview) => ({
    ...preview,
    iconUrl: preview.slug === FAVORITES ? undefined : getCategoryIconUrlBySlug(preview.slug, icons),
  }));
  const rows: LobbyRowData[] = [
    ...(category ? [] : previews.map((preview) => ({ kind: 'preview' as const, preview }))),
    ...toGameRows(pages.data ?? [], LOBBY_COLUMNS),
    ...(isLoadingRest ? [{ kind: 'waiting' as const }] : []),
  ];

  const refresh = async () => {
    if (isAuth) void useProfile.getState().loadProfile();
    void useBannerStore.getState().refetch();
    onRefreshCmsLayout?.().catch(() => {});
    void lobby.refetch();
    void casino.refetch();
    void refetchLoadedCategories();
    favorites.refetch().catch(() => {});
    pages.refetch().catch(() => {});
  };

  return (
    <Screen isWide scrolls={false} testID="games-screen">
      <PagedList
        pages={{
          ...pages,
          listId: `${tab?.slug}/${category?.slug}`,
          data: rows.length > 0 ? rows : pages.data && [],
          refetch: refresh,
        }}
        keyOf={getLobbyRowKey}
        typeOf={getLobbyRowType}
        renderItem={(row) => <LobbyRow row={row} favorites={favorites} />}
        header={
          <ListHeader
            tabs={casino.tabs}
            tabsLoading={casino.loading}
            selectedTab={tab}
            selectedCategory={
              category && {
                ...category,
                title: category.title || chosen.title,
                iconUrl: category.iconUrl || chosen.iconUrl,
              }
            }
            select={select}
            clearCategory={() => select({ ...selection, category: undefined })}
          />
        }
        footer={tab || category ? undefined : <ListFooter />}
        empty={category?.slug === FAVORITES && <NoGames title={t('emptyFavorites')} />}
        testID="games-screen.list"
      />
    </Screen>
  );
}

const getPreviews = (tab: CasinoTab | undefined, categories: PlacedCategory[]): Preview[] =>
  tab
    ? getTabCategories(tab).map(({ categorySlug, categoryName, displayMethod }) => ({
        slug: categorySlug,
        title: categoryName ?? '',
        hasTwoRows: hasTwoRows(displayMethod),
      }))
    : categories.flatMap(({ slug, name }) => (slug ? [{ slug, title: name ?? '', hasTwoRows: false }] : []));
