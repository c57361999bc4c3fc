import { graphql } from '@/shared/api/content';

export const PaymentConfigFragmentDoc = graphql(`
  fragment PaymentConfig on PaymentConfig {
    amountPreset
    defaultAmount
    additionalInfo
    additionalInfoColor
    termsAndConditions
  }
`);

export const GetPaymentFormConfigDocument = graphql(`
  query GetPaymentFormConfig {
    paymentFormConfig {
      config {
        deposit {
          ...PaymentConfig
        }
        withdrawal {
          ...PaymentConfig
        }
      }
    }
  }
`);
