import { useMutation, useQuery } from '@apollo/client/react';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { FavoritesDocument, ToggleFavoriteDocument } from '../api/favorites.federated';

/** Ids of the player's favourite games; undefined until the server has answered, and for a visitor. */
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

/** Reloads the favourites wherever they are shown. */
export async function refetchFavorites(): Promise<void> {
  const shown = [...apolloClient.getObservableQueries('active')];
  await Promise.all(shown.map((query) => query.queryName === 'Favorites' && query.refetch()));
}

/** Adds the game to the favourites or removes it; every list of favourites on screen reloads. */
export const useToggleFavorite = (gameId: number) =>
  useMutation(ToggleFavoriteDocument, { variables: { gameId }, refetchQueries: [FavoritesDocument] });
