import {
  FAVORITES,
  type GameV2,
  uniqueGames,
  useFavoritesGames,
  useGames,
  useGamesByCategory,
} from '@/entities/games';
import type { Pages } from '@/shared/ui';
import type { CasinoTab } from '../tabs/useCasinoTabs';
import type { SelectedCategory } from './useLobbySelection';

type Chosen = { category: SelectedCategory | undefined; tab: CasinoTab | undefined };

/** The games that the lobby lists for what is chosen: everything, a category, or the player's favourites. */
export function useLobbyGames({ category, tab }: Chosen) {
  const favorites = useFavoritesGames();
  const isFavorites = category?.slug === FAVORITES;
  const slug = (!isFavorites && category?.slug) || '';
  const chosen = useGamesByCategory(slug, { skip: !slug });
  // Some categories continue with the rest of the casino, once all of their own games are loaded.
  const goesOn = !!chosen.data && chosen.showRestGames && !chosen.hasNextPage;
  const everything = useGames({ limit: 10, page: 1 }, category ? !goesOn : !!tab);

  // Below other games, a first page that failed is retried like any next page.
  const rest = everything.data
    ? everything
    : { ...everything, hasNextPage: !!everything.error, loadNextPage: everything.refetch };
  const getPages = (): Pages<GameV2> => {
    if (isFavorites) return favorites;
    if (slug && !goesOn) return chosen;
    if (tab && !category) return { ...rest, data: [] };
    return { ...rest, data: everything.data && uniqueGames([...chosen.games, ...everything.games]) };
  };
  return { pages: getPages(), isLoadingRest: everything.loading, favorites, chosen };
}
