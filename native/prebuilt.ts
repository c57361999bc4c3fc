import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What the application reads at run time. */
export const RUNTIME_SETTINGS = [
  'APOLLO_URL',
  'FEDERATED_APOLLO_URL',
  'OTA_BUNDLE_VERSION',
  'OTA_PUBLIC_KEY',
  'RECAPTCHA_SCRIPT_URL',
  'ARDENTIX_IFRAME_HOST',
  'ARDENTIX_PARTNER_ID',
  'ARDENTIX_SDK_HOST',
  'SENTRY_DSN',
  'APPSFLYER_ID',
  'APPSFLYER_APP_ID',
  'APPMETRICA_API_KEY',
  'FRESHWORKS_CHAT_APP_ID',
  'FRESHWORKS_CHAT_APP_KEY',
  'FRESHWORKS_CHAT_DOMAIN',
  'FRESHWORKS_CHAT_TAG',
  'IP_COUNTRY_LOOKUP_URL',
  'SITE_ORIGIN',
  'SITE_FAMILIES',
  'DOCUMENTS_URL',
  'SUPPORT_EMAIL',
  'LICENCE_HOLDER',
  'LICENCE_ADDRESS',
  'LICENCE_NUMBER',
  'LICENCE_AUTHORITY',
  'ZOVOROZ_SEAL_HOST',
] as const;

/** What a package is: its brand, market and servers. */
const SETTINGS = [
  'BUILD',
  'THEME',
  'IS_KENYA',
  'IS_NIGERIA',
  'APPLICATION_ID',
  'APP_VERSION',
  'BUILD_NUMBER',
  ...RUNTIME_SETTINGS,
];

/** Lies in android/ and in ios/. */
export const PREBUILT_FILE = 'prebuild.json';

export type Environment = Readonly<Record<string, string | undefined>>;

export const settingsIn = (env: Environment): Environment =>
  Object.fromEntries(SETTINGS.flatMap((name) => (env[name] ? [[name, env[name]]] : [])));

/**
 * A package is what `prebuild` was told, whoever builds it later. Gradle and Xcode read app.config.ts again and name
 * in PREBUILT the native project that they build: its settings hold then, and others stop the build.
 */
export function readSettings(env: Environment): Environment {
  if (!env.PREBUILT) return env;
  const told = JSON.parse(readFileSync(join(__dirname, '..', env.PREBUILT, PREBUILT_FILE), 'utf8'));
  const others = Object.entries(settingsIn(env)).filter(([name, value]) => value !== told[name]);
  if (others.length > 0) {
    const names = others.map(([name]) => name).join(', ');
    throw new Error(
      `prebuild was told otherwise or nothing about ${names}: run it again with the same settings`,
    );
  }
  return { ...env, ...told };
}
