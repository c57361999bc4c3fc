import { graphql } from '@/shared/api/federated';

export const RequestRegistrationOtpDocument = graphql(`
  mutation RequestRegistrationOtp(
    $contact: ContactInput!
    $recaptchaToken: String
    $deliveryMethod: OtpDeliveryMethod
  ) @federated {
    requestRegistrationOtp(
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

export const RegisterUnconfirmedByEmailDocument = graphql(`
  mutation RegisterUnconfirmedByEmail(
    $email: String!
    $password: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUnconfirmedByEmail(
      email: $email
      password: $password
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
      migratedUserFlow
    }
  }
`);

export const RegisterUnconfirmedByPhoneDocument = graphql(`
  mutation RegisterUnconfirmedByPhone(
    $phone: String!
    $password: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUnconfirmedByPhone(
      phone: $phone
      password: $password
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
      migratedUserFlow
    }
  }
`);

export const RegisterUnconfirmedWithBothContactsDocument = graphql(`
  mutation RegisterUnconfirmedWithBothContacts(
    $email: String!
    $phone: String!
    $password: String!
    $deviceId: String!
    $trackingTags: TrackingTags
  ) @federated {
    registerUnconfirmedWithBothContacts(
      email: $email
      phone: $phone
      password: $password
      deviceId: $deviceId
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
      migratedUserFlow
    }
  }
`);

export const RegisterUserByEmailDocument = graphql(`
  mutation RegisterUserByEmail(
    $email: String!
    $code: String!
    $password: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUserByEmail(
      email: $email
      code: $code
      password: $password
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
    }
  }
`);

export const RegisterUserByPhoneDocument = graphql(`
  mutation RegisterUserByPhone(
    $phone: String!
    $code: String!
    $password: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUserByPhone(
      phone: $phone
      code: $code
      password: $password
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
    }
  }
`);

export const RegisterUserByOtpWithEmailDocument = graphql(`
  mutation RegisterUserByOtpWithEmail(
    $email: String!
    $code: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUserByOtpWithEmail(
      email: $email
      code: $code
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
    }
  }
`);

export const RegisterUserByOtpWithPhoneDocument = graphql(`
  mutation RegisterUserByOtpWithPhone(
    $phone: String!
    $code: String!
    $deviceId: String!
    $politicallyExposed: Boolean
    $trackingTags: TrackingTags
  ) @federated {
    registerUserByOtpWithPhone(
      phone: $phone
      code: $code
      deviceId: $deviceId
      politicallyExposed: $politicallyExposed
      trackingTags: $trackingTags
    ) {
      accessToken
      refreshToken
      isNewUser
    }
  }
`);

export const AuthWithOtpDocument = graphql(`
  mutation AuthWithOtp(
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
