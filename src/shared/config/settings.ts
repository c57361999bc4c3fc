/** An address in the sandbox, which stands in for servers on the workbench. A player's phone has none: no port. */
export const inSandbox =
  (host: string, path = '') =>
  (port: string | undefined): string =>
    port ? `http://${host}:${port}${path}` : '';

/**
 * What the application reads from `AppConfig`, each setting with its default, which also gives the type:
 * `false` makes it a switch that "true" turns on, everything else is text. The README says what each is for.
 */
export const APP_SETTINGS = {
  APOLLO_URL: inSandbox('api.localhost', '/graphql'),
  FEDERATED_APOLLO_URL: inSandbox('api-v2.localhost', '/graphql'),
  THEME: '',
  IS_KENYA: false,
  IS_NIGERIA: false,
  SITE_ORIGIN: '',
  SITE_FAMILIES: '',
  DOCUMENTS_URL: inSandbox('localhost', '/documents'),
  SUPPORT_EMAIL: '',
  SENTRY_DSN: '',
  APPSFLYER_ID: '',
  APPSFLYER_APP_ID: undefined,
  APPMETRICA_API_KEY: '',
  FRESHWORKS_CHAT_APP_ID: '',
  FRESHWORKS_CHAT_APP_KEY: '',
  FRESHWORKS_CHAT_DOMAIN: '',
  FRESHWORKS_CHAT_TAG: 'orvane_mobile_chat',
  ARDENTIX_IFRAME_HOST: inSandbox('sportsbook.localhost'),
  ARDENTIX_PARTNER_ID: '165',
  ARDENTIX_SDK_HOST: '',
  RECAPTCHA_SCRIPT_URL: inSandbox('localhost', '/recaptcha/api.js'),
  IP_COUNTRY_LOOKUP_URL: '',
  LICENCE_HOLDER: '',
  LICENCE_ADDRESS: '',
  LICENCE_NUMBER: '',
  LICENCE_AUTHORITY: '',
  ZOVOROZ_SEAL_HOST: '',
  OTA_BUNDLE_VERSION: '9',
  OTA_PUBLIC_KEY: '',
};

/** What else makes a package what it is: app.config.ts reads these. */
export const PACKAGE_SETTINGS = ['BUILD', 'APPLICATION_ID', 'APP_VERSION', 'BUILD_NUMBER'] as const;

/** Files and accounts that `expo prebuild` works into the native projects. */
export const PREBUILD_SETTINGS = [
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICE_INFO_PLIST',
  'SENTRY_ORG',
  'SENTRY_PROJECT',
  'TRACKING_DOMAINS',
] as const;

export type SettingName =
  keyof typeof APP_SETTINGS | (typeof PACKAGE_SETTINGS)[number] | (typeof PREBUILD_SETTINGS)[number];
