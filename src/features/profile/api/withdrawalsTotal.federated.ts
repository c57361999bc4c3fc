import { graphql } from '@/shared/api/federated';

export const GetWithdrawalsCountDocument = graphql(`
  query GetWithdrawalsCount @federated {
    getWithdrawalsCount {
      count
    }
  }
`);
