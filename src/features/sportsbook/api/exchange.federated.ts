import { graphql } from '@/shared/api/federated';

export const GetExchangeGameDocument = graphql(`
  query GetExchangeGame($gameIds: [Int!]!) @federated {
    getGamesByGameIdsv2(gameIds: $gameIds) {
      success
      games {
        name
        externalId
      }
    }
  }
`);
