import { graphql } from '@/shared/api/federated';

export const BankCardFragmentDoc = graphql(`
  fragment BankCard on BankCards {
    bankCardId
    maskedPan
    cardSystem
    status
    rejectionReason
    createdAt
  }
`);

export const GetBankCardsDocument = graphql(`
  query GetBankCards @federated {
    getBankCards {
      bankCards {
        ...BankCard
      }
    }
  }
`);

export const VerifyBankCardDocument = graphql(`
  mutation VerifyBankCard($bankCardId: Int!) @federated {
    verifyBankCard(bankCardId: $bankCardId) {
      formUrl
      verificationId
    }
  }
`);

export const CompleteBankCardVerificationDocument = graphql(`
  mutation CompleteBankCardVerification($verificationId: String!) @federated {
    completeBankCardVerification(verificationId: $verificationId) {
      __typename
    }
  }
`);
