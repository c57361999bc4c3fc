import { graphql } from '@/shared/api/federated';

export const CreateKycFormDocument = graphql(`
  mutation CreateKycForm @federated {
    createKycForm {
      formId
      formUrl
      formToken
      verificationId
      verificationAttemptsLeft
    }
  }
`);
