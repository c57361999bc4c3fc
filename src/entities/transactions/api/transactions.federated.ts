import { graphql } from '@/shared/api/federated';

export const WalletTransactionFragmentDoc = graphql(`
  fragment WalletTransaction on FinTransaction {
    date
    time
    id
    type
    status
    amount
    walletTxId
    paymentMethod
    createdAt
    withdrawalId
    redirectUrl
  }
`);

export const GetUserFinancialTransactionsDocument = graphql(`
  query getUserFinancialTransactions($input: GetFinTransactionsInput!) @federated {
    getFinTransactions(input: $input) {
      items {
        ...WalletTransaction
      }
      page
      nextPage
    }
  }
`);
