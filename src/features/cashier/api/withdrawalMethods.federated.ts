import { graphql } from '@/shared/api/federated';

export const WithdrawalPaymentMethodsDocument = graphql(`
  query WithdrawalPaymentMethods($input: GetPaymentMethodRequest) @federated {
    getWithdrawalPaymentMethods(input: $input) {
      items {
        ...PaymentMethod
        conversionRate {
          rate
          targetCurrency
        }
      }
    }
  }
`);

export const GetWithdrawalFeeDetailsDocument = graphql(`
  query GetWithdrawalFeeDetails @federated {
    balance {
      remainingFreeWithdrawals
      feePercentage
      freeWithdrawalsPerDay
    }
  }
`);
