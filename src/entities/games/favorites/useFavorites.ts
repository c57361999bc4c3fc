import { useMutation, useQuery } from '@apollo/client/react';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { FavoritesDocument, ToggleFavoriteDocument } from '../api/favorites.federated';

/** The ids of the games that the player likes; nothing until the server has told them, and for a visitor. */
export function useFavorites(withoutCache: boolean, skip = false) {
  const isAuth = useAuth((state) => state.isAuth);
  const { data, error, loading, refetch } = useQuery(FavoritesDocument, {
    skip: !isAuth || skip,
    fetchPolicy: withoutCache ? 'no-cache' : 'cache-first',
  });
  return {
    favorites: isAuth ? data?.getFavoritesv2?.favorites : undefined,
    loading,
    error,
    refetchFavorites: refetch,
  };
}

/** Reads them anew wherever they are shown. */
export async function refetchFavorites(): Promise<void> {
  const shown = [...apolloClient.getObservableQueries('active')];
  await Promise.all(shown.map((query) => query.queryName === 'Favorites' && query.refetch()));
}

/** Adds the game to the favourites or takes it out; every list of favourites on screen is read anew. */
export const useToggleFavorite = (gameId: number) =>
  useMutation(ToggleFavoriteDocument, { variables: { gameId }, refetchQueries: [FavoritesDocument] });
