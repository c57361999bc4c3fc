import { graphql } from '@/shared/api/federated';

export const GameSeoV2FragmentDoc = graphql(`
  fragment GameSeoV2 on SeoConfigV2 {
    seoText
    titleH1
  }
`);

export const MediaV2FragmentDoc = graphql(`
  fragment MediaV2 on MediaV2 {
    url
  }
`);

export const GameTagV2FragmentDoc = graphql(`
  fragment GameTagV2 on GameTagV2 {
    id
    name
    tagColor
    textColor
  }
`);

export const GameV2FragmentDoc = graphql(`
  fragment GameV2 on GameV2 {
    id
    name
    gameId
    provider
    slug
    demoAvailable
    seo {
      ...GameSeoV2
    }
    icon {
      ...MediaV2
    }
    providerIcon
    aggregator
    externalId
    gameProxyUrl
    excludeFromBonuses
    customTags {
      ...GameTagV2
    }
  }
`);

export const GetGamesForWinnersPaneDocument = graphql(`
  query GetGamesForWinnersPane(
    $slug: String
    $gameIds: [Int!]
    $providerName: String
    $name: String
    $limit: Int
    $page: Int
    $excludeId: [String]
    $sort: GameV2Sort
  ) @federated {
    gamesv2(
      input: {
        slug: $slug
        gameIds: $gameIds
        providerName: $providerName
        name: $name
        limit: $limit
        page: $page
        excludeId: $excludeId
        sort: $sort
        devices: [mobile]
      }
    ) {
      items {
        ...GameV2
      }
      page
      hasNextPage
      total
    }
  }
`);

export const GetGamesByGameIdsDocument = graphql(`
  query GetGamesByGameIds($gameIds: [Int!]!) @federated {
    getGamesByGameIdsv2(gameIds: $gameIds) {
      games {
        name
        gameId
        provider
        providerIcon
        slug
        icon {
          url
        }
        customTags {
          ...GameTagV2
        }
      }
    }
  }
`);
