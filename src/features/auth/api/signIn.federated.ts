import { graphql } from '@/shared/api/federated';

export const LoginDocument = graphql(`
  mutation Login($email: String, $phone: String, $password: String!, $deviceId: String!)
  @federated {
    auth(email: $email, phone: $phone, password: $password, deviceId: $deviceId) {
      accessToken
      refreshToken
      migratedUserFlow
    }
  }
`);

export const LoginWithOtpDocument = graphql(`
  mutation LoginWithOtp(
    $email: String
    $phone: String
    $code: String!
    $deviceId: String!
    $password: String
  ) @federated {
    authWithOtp(
      email: $email
      phone: $phone
      code: $code
      deviceId: $deviceId
      password: $password
    ) {
      success
      accessToken
      refreshToken
    }
  }
`);

export const RequestLoginOtpDocument = graphql(`
  mutation RequestLoginOtp(
    $contact: ContactInput!
    $recaptchaToken: String
    $deliveryMethod: OtpDeliveryMethod
  ) @federated {
    requestLoginOtp(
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
