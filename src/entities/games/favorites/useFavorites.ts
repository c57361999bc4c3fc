import type { ObservableQuery } from '@apollo/client';
import { useMutation, useQuery } from '@apollo/client/react';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { FavoritesDocument, ToggleFavoriteDocument } from '../api/favorites.federated';

type Answer = DocumentType<typeof FavoritesDocument>;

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

/** Reloads the favourites wherever they are shown, and returns them; undefined when that is nowhere. */
export async function refetchFavorites(): Promise<readonly number[] | null | undefined> {
  const queries: Iterable<ObservableQuery<Answer>> = apolloClient.getObservableQueries('active');
  const shown = [...queries].filter(({ queryName }) => queryName === 'Favorites');
  const [answer] = await Promise.all(shown.map((query) => query.refetch()));
  return answer?.data?.getFavoritesv2?.favorites;
}

/** Adds a game to the favourites or removes it; every list of favourites on screen reloads. */
export const useToggleFavorite = () =>
  useMutation(ToggleFavoriteDocument, { refetchQueries: [FavoritesDocument] });
