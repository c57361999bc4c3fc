import { graphql } from '@/shared/api/federated';

export const FavoritesDocument = graphql(`
  query Favorites @federated {
    getFavoritesv2 {
      favorites
    }
  }
`);

export const ToggleFavoriteDocument = graphql(`
  mutation ToggleFavorite($gameId: Int!) @federated {
    toggleFavoritesv2(gameId: $gameId) {
      __typename
    }
  }
`);
