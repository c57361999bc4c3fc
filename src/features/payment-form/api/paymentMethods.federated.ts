import { graphql } from '@/shared/api/federated';

export const ManualDetailsFragmentDoc = graphql(`
  fragment ManualDetails on ManualDetails {
    accountNumber
    ifsc
    bankName
    holderName
    upiId
    qrCode
  }
`);

export const PaymentMethodFragmentDoc = graphql(`
  fragment PaymentMethod on PaymentMethod {
    id
    backofficeId
    name
    title
    type
    paymentSystem
    logo
    simpleFields
    tag
    mobileGradient {
      ...MobileGradient
    }
    minLimit
    maxLimit
    subType
    waitRedirect
    manualDetails {
      ...ManualDetails
    }
    paymentGuideId
    cards {
      maskedCard
    }
    content {
      amountPreset
      additionalInfo
      additionalInfoColor
    }
  }
`);
