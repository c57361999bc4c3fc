import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  CategoryGamesGrid,
  FAVORITES,
  GamesGrid,
  useFavoritesGames,
  useGamesByCategory,
} from '@/entities/games';
import { type CasinoTabStackParamList, CasinoTabStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { NoGames } from './NoGames';

type Route = RouteProp<CasinoTabStackParamList, typeof CasinoTabStackRoutes.CasinoTabCategoryGames>;

/** All games of a category, in the lobby's stack and in that of a casino tab. */
export function CategoryGamesScreen() {
  const { t } = useTranslation('searchInput');
  const { name, params } = useRoute<Route>();
  const { categorySlug, categoryTitle } = params;
  const place = name === CasinoTabStackRoutes.CasinoTabCategoryGames ? 'casino-tab' : 'lobby';
  const testID = `${place}-category-games-screen`;
  const { title } = useGamesByCategory(categorySlug, { skip: true });
  return (
    <Screen
      isWide
      scrolls={false}
      header={{ title: categoryTitle || title, testID: `${testID}.header` }}
      testID={testID}
    >
      {categorySlug === FAVORITES ? (
        <FavoriteGames />
      ) : (
        <CategoryGamesGrid categorySlug={categorySlug} empty={<NoGames title={t('nothingFound')} />} />
      )}
    </Screen>
  );
}

function FavoriteGames() {
  const { t } = useTranslation('lobbyNavigation');
  return (
    <GamesGrid
      pages={useFavoritesGames()}
      empty={<NoGames title={t('emptyFavorites')} />}
      testID="category-games"
    />
  );
}
