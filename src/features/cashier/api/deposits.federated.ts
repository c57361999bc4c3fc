import { graphql } from '@/shared/api/federated';

export const DepositPaymentMethodsDocument = graphql(`
  query DepositPaymentMethods($input: GetPaymentMethodRequest) @federated {
    getDepositPaymentMethods(input: $input) {
      items {
        ...PaymentMethod
      }
    }
  }
`);

export const CreateDepositAsyncDocument = graphql(`
  mutation CreateDepositAsync($input: CreateDepositInput!) @federated {
    createDepositAsync(input: $input) {
      transactionId
    }
  }
`);

export const GetDepositTransactionDocument = graphql(`
  query GetDepositTransaction($input: GetTransactionInput) @federated {
    getTransaction(input: $input) {
      transaction {
        id
        status
        redirectUrl
      }
    }
  }
`);

export const CreateDepositDocument = graphql(`
  mutation CreateDeposit(
    $amount: Int!
    $currency: String!
    $paymentMethod: String!
    $account: Account
    $externalId: String
    $campaignId: String
    $bonusChoice: String
  ) @federated {
    createDeposit(
      input: {
        amount: $amount
        currency: $currency
        paymentMethod: $paymentMethod
        account: $account
        externalId: $externalId
        campaignId: $campaignId
        bonusChoice: $bonusChoice
      }
    ) {
      redirectUrl
      transactionId
      externalId
    }
  }
`);

export const CheckActiveManualDepositDocument = graphql(`
  query CheckActiveManualDeposit @federated {
    checkActiveManualDeposit {
      success
    }
  }
`);

export const GetFirstTimeDepositDocument = graphql(`
  query GetFirstTimeDeposit @federated {
    getUserFinancialStatus {
      firstTimeDeposit
    }
  }
`);
