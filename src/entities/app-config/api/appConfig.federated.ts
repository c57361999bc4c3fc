import { graphql } from '@/shared/api/federated';

export const ResponsibleGamingFragmentDoc = graphql(`
  fragment ResponsibleGaming on ResponsibleGaming {
    depositLimits
    timeOut
    selfExclusion
    showSelfExclusionTerms
    selfExclusionTerms
    consentCheckboxText
    selfLimitingMeasures
  }
`);

export const OtpConfigurationFragmentDoc = graphql(`
  fragment OtpConfiguration on OtpConfiguration {
    email {
      registration
      deposit
      withdrawal
      allowed
    }
    phone {
      registration
      deposit
      withdrawal
      allowed
      messengerFlow
    }
    logic
  }
`);

export const AppConfigCountryFragmentDoc = graphql(`
  fragment AppConfigCountry on AppConfigCountry {
    name
    iso
    code
    mask
    currency
  }
`);

export const RegistrationAvailableTypeFragmentDoc = graphql(`
  fragment RegistrationAvailableType on RegistrationAvailableType {
    type
    contactMode
  }
`);

export const PasswordPolicyFragmentDoc = graphql(`
  fragment PasswordPolicy on PasswordPolicy {
    minPasswordLength
    maxPasswordLength
    requireAnyLetter
    requireUppercaseLetter
    requireLowercaseLetter
    requireNumber
    requireSpecialCharacter
  }
`);

export const AuthConfigurationFragmentDoc = graphql(`
  fragment AuthConfiguration on AuthConfiguration {
    registrationAvailableTypes {
      ...RegistrationAvailableType
    }
    registrationModalTitle
    registrationActionButtonTitle
    loginAvailableTypes
    loginModalTitle
    loginActionButtonTitle
    passwordPolicy {
      ...PasswordPolicy
    }
    registrationMobileRedirectLink
    registrationRedirectDelaySeconds
  }
`);

export const RegistrationBannerFragmentDoc = graphql(`
  fragment RegistrationBanner on RegistrationBanner {
    enabled
    title
    subtitle
    text
    image {
      url
      alt
    }
  }
`);

export const AppConfigFragmentDoc = graphql(`
  fragment AppConfig on AppConfigV2 {
    quickActionMenu
    sportsbook
    topEvents
    ziveExchange
    demoAvailability
    politicallyExposedPerson
    registrationAgreements
    gameProxyUrl
    responsibleGaming {
      ...ResponsibleGaming
    }
    otpConfiguration {
      ...OtpConfiguration
    }
    analytics {
      baselines
    }
    zendeskId
    zendeskScript
    kycConfiguration
    requireBankAccountVerificationBeforeWithdrawal
    depositConfiguration {
      requirePersonalInformationBeforeDeposit
    }
    viberNotificationsEnabled
    country {
      ...AppConfigCountry
    }
    authConfiguration {
      ...AuthConfiguration
    }
    zovoroz {
      zovorozId
    }
    registrationBanner {
      ...RegistrationBanner
    }
  }
`);

export const AppConfigIconsFragmentDoc = graphql(`
  fragment AppConfigIcons on AppConfigIcons {
    icon {
      url
    }
    header {
      url
    }
  }
`);

export const AppConfigAnalyticsFragmentDoc = graphql(`
  fragment AppConfigAnalytics on AppConfigAnalytics {
    baselines
  }
`);

export const RecaptchaConfigurationFragmentDoc = graphql(`
  fragment RecaptchaConfiguration on RecaptchaConfiguration {
    enabled
    siteKey
  }
`);

export const GetAppConfigDocument = graphql(`
  query GetAppConfig @federated {
    getAppConfig {
      success
      data {
        ...AppConfig
        icons {
          ...AppConfigIcons
        }
        analytics {
          ...AppConfigAnalytics
        }
        recaptchaConfiguration {
          ...RecaptchaConfiguration
        }
        appCheckConfiguration {
          mode
        }
      }
    }
  }
`);
