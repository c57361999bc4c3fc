import { graphql } from '@/shared/api/federated';

export const CasinoBetFragmentDoc = graphql(`
  fragment CasinoBet on CasinoBet {
    betAmount
    winAmount
    currencyId
    gameId
    betId
    createdAt
    gameName
    gameSlug
  }
`);

export const GetCasinoBetsDocument = graphql(`
  query GetCasinoBets($input: CasinoBetInput!) @federated {
    getCasinoBets(input: $input) {
      items {
        ...CasinoBet
      }
      page
      pageSize
      nextPage
    }
  }
`);
