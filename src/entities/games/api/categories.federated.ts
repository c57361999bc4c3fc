import { graphql } from '@/shared/api/federated';

export const CategoryPlacementItemV2FragmentDoc = graphql(`
  fragment CategoryPlacementItemV2 on CategoryPlacementItemV2 {
    id
    slug
    name
    title
    icon {
      ...MediaV2
    }
  }
`);

export const CategoryV2FragmentDoc = graphql(`
  fragment CategoryV2 on CategoryV2 {
    slug
    name
    title
    showRestGames
    icon {
      ...MediaV2
    }
  }
`);

export const MainCategoriesPlacementDocument = graphql(`
  query MainCategoriesPlacement @federated {
    categoryPlacementv2 {
      categoryPlacement {
        mainCategories {
          ...CategoryPlacementItemV2
        }
        mainFavoritesPosition
        lobbyFavoritesPosition
        searchNavMenuCategory {
          ...CategoryPlacementItemV2
        }
      }
    }
  }
`);

export const LobbyNavigationCategoriesDocument = graphql(`
  query LobbyNavigationCategories @federated {
    categoryPlacementv2 {
      categoryPlacement {
        lobbyCategories {
          ...CategoryPlacementItemV2
        }
      }
    }
  }
`);

export const GetGamesByCategoryDocument = graphql(`
  query GetGamesByCategory($slug: String, $limit: Int, $page: Int) @federated {
    gamesByCategoryv2(input: { slug: $slug, limit: $limit, page: $page, devices: [mobile] }) {
      items {
        ...GameV2
      }
      category {
        ...CategoryV2
      }
      total
      page
      hasNextPage
    }
  }
`);
