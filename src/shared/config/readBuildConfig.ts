/** The values that a build supplies, texts as they stand in the build environment. */
export type BuildSettings = Readonly<Record<string, string | undefined>>;

/** Everything that differs between builds and is fixed in each. */
export type BuildConfig = {
  readonly APOLLO_URL: string;
  readonly FEDERATED_APOLLO_URL: string;
  readonly OTA_BUNDLE_VERSION: string;
  /** Origin of the sportsbook's pages; without it the sportsbook is off. */
  readonly ARDENTIX_IFRAME_HOST: string;
  readonly ARDENTIX_PARTNER_ID: string;
  /** Origin of the sportsbook's script kit, where it has one of its own. */
  readonly ARDENTIX_SDK_HOST: string;
  readonly SENTRY_DSN: string;
  readonly APPSFLYER_ID: string;
  readonly APPSFLYER_APP_ID: string | undefined;
  readonly APPMETRICA_API_KEY: string;
  readonly FRESHWORKS_CHAT_APP_ID: string;
  readonly FRESHWORKS_CHAT_APP_KEY: string;
  readonly FRESHWORKS_CHAT_DOMAIN: string;
  readonly FRESHWORKS_CHAT_TAG: string;
  /** ISO code of the country that the build is for. */
  readonly COUNTRY: string;
  readonly IS_KENYA: boolean;
  readonly IS_NIGERIA: boolean;
  readonly THEME: string;
  /** Script of the bot check that the hidden page loads; without it there is no bot check. */
  readonly RECAPTCHA_SCRIPT_URL: string;
  /** Key against which script bundles are checked; without it none is installed. */
  readonly OTA_PUBLIC_KEY: string;
  /** Service that answers with the country of the caller's address; without it the build's country is shown. */
  readonly IP_COUNTRY_LOOKUP_URL: string;
  /** The brand's public site, for builds whose endpoints do not tell it. */
  readonly SITE_ORIGIN: string;
  /** Sites that share an endpoint, see siteOrigins.ts. */
  readonly SITE_FAMILIES: string;
  /** The store of the legal documents, a folder for each market; without it none is listed. */
  readonly DOCUMENTS_URL: string;
  readonly SUPPORT_EMAIL: string;
  /** The company that runs the site, with its registration number. */
  readonly LICENCE_HOLDER: string;
  readonly LICENCE_ADDRESS: string;
  readonly LICENCE_NUMBER: string;
  readonly LICENCE_AUTHORITY: string;
  /** The service that issues the licence's seal; without it there is no seal. */
  readonly ZOVOROZ_SEAL_ORIGIN: string;
};

/** On the workbench the sandbox stands in for every server that no setting names; a player's phone has none. */
export function readBuildConfig(settings: BuildSettings, isOnWorkbench: boolean): BuildConfig {
  const sandbox = (host: string, path = '') =>
    isOnWorkbench ? `http://${host}:${settings.SANDBOX_PORT ?? '4000'}${path}` : '';
  const sportsbook = settings.ARDENTIX_IFRAME_HOST ?? sandbox('sportsbook.localhost');
  return {
    APOLLO_URL: settings.APOLLO_URL ?? sandbox('api.localhost', '/graphql'),
    FEDERATED_APOLLO_URL: settings.FEDERATED_APOLLO_URL ?? sandbox('api-v2.localhost', '/graphql'),
    OTA_BUNDLE_VERSION: settings.OTA_BUNDLE_VERSION ?? '9',
    ARDENTIX_IFRAME_HOST: sportsbook,
    ARDENTIX_PARTNER_ID: settings.ARDENTIX_PARTNER_ID ?? '165',
    ARDENTIX_SDK_HOST: settings.ARDENTIX_SDK_HOST ?? sportsbook,
    SENTRY_DSN: settings.SENTRY_DSN ?? '',
    APPSFLYER_ID: settings.APPSFLYER_ID ?? '',
    APPSFLYER_APP_ID: settings.APPSFLYER_APP_ID,
    APPMETRICA_API_KEY: settings.APPMETRICA_API_KEY ?? '',
    FRESHWORKS_CHAT_APP_ID: settings.FRESHWORKS_CHAT_APP_ID ?? '',
    FRESHWORKS_CHAT_APP_KEY: settings.FRESHWORKS_CHAT_APP_KEY ?? '',
    FRESHWORKS_CHAT_DOMAIN: settings.FRESHWORKS_CHAT_DOMAIN ?? '',
    FRESHWORKS_CHAT_TAG: settings.FRESHWORKS_CHAT_TAG ?? 'orvane_mobile_chat',
    COUNTRY: settings.COUNTRY ?? 'IN',
    IS_KENYA: settings.IS_KENYA === 'true',
    IS_NIGERIA: settings.IS_NIGERIA === 'true',
    THEME: settings.THEME ?? '',
    RECAPTCHA_SCRIPT_URL: settings.RECAPTCHA_SCRIPT_URL ?? sandbox('localhost', '/recaptcha/api.js'),
    OTA_PUBLIC_KEY: settings.OTA_PUBLIC_KEY ?? '',
    IP_COUNTRY_LOOKUP_URL: settings.IP_COUNTRY_LOOKUP_URL ?? '',
    SITE_ORIGIN: settings.SITE_ORIGIN ?? '',
    SITE_FAMILIES: settings.SITE_FAMILIES ?? '',
    DOCUMENTS_URL: settings.DOCUMENTS_URL ?? sandbox('localhost', '/documents'),
    SUPPORT_EMAIL: settings.SUPPORT_EMAIL ?? '',
    LICENCE_HOLDER: settings.LICENCE_HOLDER ?? '',
    LICENCE_ADDRESS: settings.LICENCE_ADDRESS ?? '',
    LICENCE_NUMBER: settings.LICENCE_NUMBER ?? '',
    LICENCE_AUTHORITY: settings.LICENCE_AUTHORITY ?? '',
    ZOVOROZ_SEAL_ORIGIN: settings.ZOVOROZ_SEAL_HOST
      ? `https://${settings.ZOVOROZ_SEAL_HOST}`
      : sandbox('seal.localhost'),
  };
}

const BRANDS = ['orvane', 'tamsic', 'rumbo88', 'quenza', 'draxa'];

/** The scheme of the brand's own links; an unknown brand word is the default brand. */
export const deeplinkSchemeOf = (theme: string): string => (BRANDS.includes(theme) ? theme : 'orvane');

type Currency = { readonly isoCode: string; readonly symbol: string };

const rupee: Currency = { isoCode: 'INR', symbol: '₹' };
const currencies: Readonly<Record<string, Currency>> = {
  AR: { isoCode: 'ARS', symbol: '$' },
  AU: { isoCode: 'AUD', symbol: 'A$' },
  CO: { isoCode: 'COP', symbol: '$' },
  IN: rupee,
  KE: { isoCode: 'KES', symbol: 'KES' },
  NG: { isoCode: 'NGN', symbol: '₦' },
  PL: { isoCode: 'PLN', symbol: 'PLN' },
  RS: { isoCode: 'RSD', symbol: 'RSD' },
};

/** What a build pays in until the server's configuration or the player's profile names a currency. */
export function defaultCurrencyOf(
  config: Pick<BuildConfig, 'COUNTRY' | 'IS_KENYA' | 'IS_NIGERIA'>,
): Currency {
  const country = config.IS_KENYA ? 'KE' : config.IS_NIGERIA ? 'NG' : config.COUNTRY;
  return currencies[country] ?? rupee;
}
