import { graphql } from '@/shared/api/federated';

export const TopWinnerItemFragmentDoc = graphql(`
  fragment TopWinnerItem on Winner {
    id
    name
    slug
    icon {
      url
    }
    providerIcon
    amount
    isBigWin
    phone
    time
  }
`);

export const WinnersTableRowFragmentDoc = graphql(`
  fragment WinnersTableRow on WinnerTableRow {
    id
    name
    slug
    icon {
      url
    }
    providerIcon
    bet
    coefficient
    winnings
    time
  }
`);

export const TopWinnersDocument = graphql(`
  query TopWinners(
    $categorySlugs: [String]
    $limit: Int
    $updateInterval: Int
    $mode: WinnersTableMode
  ) @federated {
    topWinners(
      input: {
        devices: [mobile]
        categorySlugs: $categorySlugs
        limit: $limit
        updateInterval: $updateInterval
        mode: $mode
      }
    ) {
      currency
      items {
        ...TopWinnerItem
      }
    }
  }
`);

export const WinnersTableDocument = graphql(`
  query WinnersTable(
    $mode: WinnersTableMode!
    $categorySlugs: [String]
    $limit: Int
    $updateInterval: Int
  ) @federated {
    winnersTable(
      input: {
        mode: $mode
        devices: [mobile]
        categorySlugs: $categorySlugs
        limit: $limit
        updateInterval: $updateInterval
      }
    ) {
      currency
      items {
        ...WinnersTableRow
      }
    }
  }
`);
