import { graphql } from '@/shared/api/federated';

export const GamesDocument = graphql(`
  query Games($name: String, $limit: Int, $page: Int) @federated {
    gamesv2(input: { name: $name, limit: $limit, page: $page, devices: [mobile] }) {
      items {
        ...GameV2
      }
      total
      page
      hasNextPage
    }
  }
`);
