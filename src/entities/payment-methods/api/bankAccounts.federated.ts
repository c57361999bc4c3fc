import { graphql } from '@/shared/api/federated';

export const GetBankAccountsDocument = graphql(`
  query GetBankAccounts @federated {
    getBankAccounts {
      canAddBankAccount
      bankAccounts {
        id
        accountNumber
        status
        rejectionReason
        canVerify
        createdAt
        ifsc
        holderName
      }
    }
  }
`);

export const CreateBankAccountDocument = graphql(`
  mutation CreateBankAccount($accountNumber: String!, $ifsc: String, $holderName: String)
  @federated {
    createBankAccount(accountNumber: $accountNumber, ifsc: $ifsc, holderName: $holderName) {
      bankAccount {
        id
      }
    }
  }
`);

export const VerifyBankAccountDocument = graphql(`
  mutation VerifyBankAccount($bankAccountId: Int!) @federated {
    verifyBankAccount(bankAccountId: $bankAccountId) {
      formUrl
      verificationId
    }
  }
`);

export const CompleteBankAccountVerificationDocument = graphql(`
  mutation CompleteBankAccountVerification($verificationId: String!) @federated {
    completeBankAccountVerification(verificationId: $verificationId) {
      __typename
    }
  }
`);
