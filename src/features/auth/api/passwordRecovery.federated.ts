import { graphql } from '@/shared/api/federated';

export const ResetPasswordCodeDocument = graphql(`
  mutation ResetPasswordCode(
    $phone: String
    $email: String
    $recaptchaToken: String
    $deliveryMethod: OtpDeliveryMethod
  ) @federated {
    resetPasswordCode(
      email: $email
      phone: $phone
      recaptchaToken: $recaptchaToken
      deliveryMethod: $deliveryMethod
    ) {
      success
    }
  }
`);

export const CompleteResetPasswordCodeDocument = graphql(`
  mutation CompleteResetPasswordCode(
    $email: String
    $phone: String
    $code: String!
    $password: String!
  ) @federated {
    completeResetPassword(email: $email, phone: $phone, code: $code, password: $password) {
      success
    }
  }
`);
