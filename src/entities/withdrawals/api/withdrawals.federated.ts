import { graphql } from '@/shared/api/federated';

export const CreateWithdrawalDocument = graphql(`
  mutation createWithdrawal($input: CreateWithdrawalInput!) @federated {
    createWithdrawal(input: $input) {
      success
      withdrawal {
        id
        redirectUrl
      }
    }
  }
`);

export const CancelWithdrawalDocument = graphql(`
  mutation cancelWithdrawal($withdrawalId: Int!) @federated {
    cancelWithdrawal(withdrawalId: $withdrawalId) {
      success
    }
  }
`);

export const GetCancellableWithdrawalsDocument = graphql(`
  query GetCancellableWithdrawals @federated {
    getCancellableWithdrawals {
      count
      totalAmount
      currency
    }
  }
`);

export const WithdrawalFragmentDoc = graphql(`
  fragment Withdrawal on Withdrawal {
    id
    userId
    amount
    paymentMethod
    status
    createdAt
    updatedAt
  }
`);

export const GetWithdrawalsDocument = graphql(`
  query GetWithdrawals($input: GetWithdrawalsInput!) @federated {
    getWithdrawals(input: $input) {
      items {
        ...Withdrawal
      }
      page
      pageCount
      pageSize
      nextPage
    }
  }
`);
