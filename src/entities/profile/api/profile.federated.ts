import { graphql } from '@/shared/api/federated';

export const ProfileBalanceFragmentDoc = graphql(`
  fragment ProfileBalance on UserProfileBalance {
    amount
    bonusAmount
    lockedAmount
    bonusLockedAmount
  }
`);

export const ProfileSettingsFragmentDoc = graphql(`
  fragment ProfileSettings on UserSettings {
    needKycBeforeWithdrawal
  }
`);

export const ProfileFragmentDoc = graphql(`
  fragment Profile on User {
    id
    email
    phone
    emailConfirmed
    phoneConfirmed
    userName
    firstName
    lastName
    middleName
    kycStatus
    kycRejectReason
    kycDuplicateAccounts {
      email
      phone
    }
    currencyId
    birthdate
    hasPassword
    politicallyExposed
    isMigrated
    migrationDepositCount
    kycAddress {
      country
      city
      street
      buildingNumber
      fullAddress
      postcode
    }
    balance {
      ...ProfileBalance
    }
    settings {
      ...ProfileSettings
    }
  }
`);

export const ProfileDocument = graphql(`
  query Profile @federated {
    profile {
      user {
        ...Profile
      }
    }
  }
`);

export const UpdateUserNameDocument = graphql(`
  mutation UpdateUserName($userName: String!) @federated {
    updateUserName(userName: $userName) {
      success
    }
  }
`);

export const UpdatePersonalInformationDocument = graphql(`
  mutation UpdatePersonalInformation($input: UpdatePersonalInformationInput!) @federated {
    updatePersonalInformation(input: $input) {
      success
      message
    }
  }
`);

export const VerifyPasswordDocument = graphql(`
  mutation VerifyPassword($password: String!) @federated {
    verifyPassword(password: $password) {
      success
    }
  }
`);

export const SelfExclusionDocument = graphql(`
  mutation SelfExclusion($input: SelfExclusionInput!) @federated {
    selfExclusion(input: $input) {
      success
      ignored
    }
  }
`);

export const SendResponsibleGamingRequestDocument = graphql(`
  mutation SendResponsibleGamingRequest($datePeriod: String!, $emailTo: String!) @federated {
    sendResponsibleGamingRequest(datePeriod: $datePeriod, emailTo: $emailTo) {
      success
    }
  }
`);
