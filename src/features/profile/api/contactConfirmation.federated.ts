import { graphql } from '@/shared/api/federated';

export const RequestContactOtpDocument = graphql(`
  mutation RequestContactOtp(
    $contact: ContactInput!
    $recaptchaToken: String
    $deliveryMethod: OtpDeliveryMethod
  ) @federated {
    requestContactOtp(
      contact: $contact
      recaptchaToken: $recaptchaToken
      deliveryMethod: $deliveryMethod
    ) {
      success
      message
      error {
        message
      }
    }
  }
`);

export const CompleteEmailConfirmationDocument = graphql(`
  mutation CompleteEmailConfirmation($email: String!, $code: String!) @federated {
    completeEmailConfirmation(email: $email, code: $code) {
      success
    }
  }
`);

export const CompletePhoneConfirmationDocument = graphql(`
  mutation CompletePhoneConfirmation($phone: String!, $code: String!) @federated {
    completePhoneConfirmation(phone: $phone, code: $code) {
      success
    }
  }
`);

export const CompleteEmailVerificationDocument = graphql(`
  mutation CompleteEmailVerification($token: String!) @federated {
    completeEmailVerification(token: $token) {
      success
    }
  }
`);

export const ResendEmailVerificationDocument = graphql(`
  mutation ResendEmailVerification @federated {
    resendEmailVerification {
      success
      message
    }
  }
`);
