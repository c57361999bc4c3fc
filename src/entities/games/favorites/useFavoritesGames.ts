import { useAuth } from '@/entities/session';
import type { GameV2 } from '../gameV2';
import { useGames } from '../useGames';
import { useFavorites } from './useFavorites';

const PAGE_SIZE = 10;

/** The player's own list among the categories. The server knows no category of this name. */
export const FAVORITES = 'favorites';

/** The player's favourites as games, in pages; a visitor has none. */
export function useFavoritesGames({ skip = false } = {}) {
  const isAuth = useAuth((state) => state.isAuth);
  const ids = useFavorites(true, skip);
  const gameIds = ids.favorites ?? [];
  const isFavorite = ({ gameId }: GameV2) => gameId != null && gameIds.includes(gameId);
  const reader = useGames({ gameIds, limit: PAGE_SIZE, page: 1 }, gameIds.length === 0);
  // A changed favourite reloads the list; the other games stay visible meanwhile.
  const games = (reader.data ?? reader.previousGames).filter(isFavorite);
  const isKnown = !isAuth || (!!ids.favorites && (gameIds.length === 0 || !!reader.data || games.length > 0));
  return {
    listId: FAVORITES,
    games,
    data: isKnown ? games : undefined,
    total: gameIds.length,
    loading: !isKnown && (ids.loading || reader.loading),
    error: ids.error ?? reader.error,
    hasNextPage: reader.hasNextPage,
    loadNextPage: reader.loadNextPage,
    refetch: async () => {
      if (isAuth) await Promise.all([ids.refetchFavorites(), reader.error && reader.refetch()]);
    },
  };
}
