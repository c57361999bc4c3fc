import type { GameV2 } from '../gameV2';
import { useGames } from '../useGames';
import { useFavorites } from './useFavorites';

const PAGE_SIZE = 10;

/** The player's favourites as games, in pages. */
export function useFavoritesGames() {
  const { favorites, loading: idsLoading, failed: idsFailed, refetchFavorites } = useFavorites(true);
  const gameIds = favorites ?? [];
  const isFavorite = ({ gameId }: GameV2) => gameId != null && gameIds.includes(gameId);
  const hasFavorites = gameIds.length > 0;
  const reader = useGames({ gameIds, limit: PAGE_SIZE, page: 1 }, !hasFavorites);
  // One game more or less asks for the list anew; the others stay meanwhile.
  const known = reader.loading ? reader.previousGames.filter(isFavorite) : reader.games;
  return {
    games: hasFavorites ? known : [],
    total: reader.total,
    hasNextPage: reader.hasNextPage,
    loading: (idsLoading && !favorites) || (reader.loading && known.length === 0),
    failed: idsFailed || (!reader.data && !!reader.error),
    fetchMore: reader.fetchMore,
    refetchFavorites,
  };
}
