export { getUserDigits } from '@/shared/lib/phoneMask';
export {
  AppConfigAnalyticsFragmentDoc,
  AppConfigCountryFragmentDoc,
  AppConfigFragmentDoc,
  AppConfigIconsFragmentDoc,
  AuthConfigurationFragmentDoc,
  GetAppConfigDocument,
  OtpConfigurationFragmentDoc,
  PasswordPolicyFragmentDoc,
  RecaptchaConfigurationFragmentDoc,
  RegistrationAvailableTypeFragmentDoc,
  RegistrationBannerFragmentDoc,
  ResponsibleGamingFragmentDoc,
} from './api/appConfig.federated';
export {
  getEnabledLoginTypes,
  getEnabledTypes,
  getModeForType,
  getRegistrationRedirectDelayMs,
  isDualContactMode,
  isPasswordRegistrationEnabled,
} from './authConfiguration';
export {
  isAustraliaCountry,
  isPaymentsCountry,
  isPersonalFieldsAutofillCountry,
  isSerbiaCountry,
  PaymentsCountry,
} from './country';
export { DemoAvailability } from './demoAvailability';
export {
  BANK_ACCOUNT_REJECT_REASON_CODE,
  BANK_ACCOUNT_STATUS,
  BANK_CARD_REJECT_REASON_CODE,
  DOCUMENT_REJECT_REASON_CODE,
  isDepositBlockedByKyc,
  isKycConfirmed,
  isKycRequiredBeforeDeposit,
  isKycRequiredBeforeWithdrawal,
  KYC_REJECT_REASON,
  KycConfiguration,
  KycUserStatus,
  parseKycConfiguration,
} from './kyc';
export { useDefaultOtpDeliveryMethod, useOtpDeliveryMethod } from './otpDelivery';
export { usePhoneMaskConfig } from './phone';
export {
  getAppConfig,
  type RemoteAppConfig,
  readAppConfig,
  useAppConfig,
  useIsAppConfigSettled,
  useIsExchangeEnabled,
  useIsIndiaInstance,
} from './useAppConfig';
export { useConfigGap, useIsConfigGap } from './useConfigGap';
