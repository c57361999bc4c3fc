import type { ExpoConfig } from 'expo/config';
import { siteOriginsOf } from '../src/shared/config/siteOrigins';
import { collectedData } from './collectedData';
import { PERMISSION_TEXTS, TRANSLATED_PERMISSION_TEXTS } from './permissionTexts';
import type { Environment } from './prebuilt';

/** The native side of a build: what the systems must be told beforehand. Every key may be missing. */
type Native = Pick<ExpoConfig, 'android' | 'ios' | 'locales' | 'plugins'>;

/** Schemes of other applications that a link or a payment page may lead to: a system hides those not named here. */
const LINK_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'upi', 'whatsapp', 'tg', 'viber'];

/**
 * Pods that others import while their own headers take React Native's. Xcode refuses that to a framework: "include of
 * non-modular header".
 */
const STATIC_PODS = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBAppCheck',
  'RNFBMessaging',
  // These two are imported by the AppDelegate.
  'react-native-appsflyer',
  'react-native-ota-hot-update',
];

export function nativeSettings(env: Environment, isStoreBuild: boolean): Native {
  const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST, SENTRY_ORG, SENTRY_PROJECT } = env;
  const { FEDERATED_APOLLO_URL, APOLLO_URL, SITE_ORIGIN, SITE_FAMILIES } = env;
  // A system hands over the links of a site that it has verified, and it verifies no site with a port of its own.
  const sites = siteOriginsOf({ FEDERATED_APOLLO_URL, APOLLO_URL, SITE_ORIGIN, SITE_FAMILIES })
    .map((origin) => new URL(origin).host)
    .filter((host) => !host.includes(':'));
  return {
    android: {
      permissions: ['CAMERA', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'],
      blockedPermissions: [
        'android.permission.SYSTEM_ALERT_WINDOW',
        // Pictures are added, never read.
        'android.permission.READ_EXTERNAL_STORAGE',
        'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
        // A store updates its applications itself and takes none that install packages.
        ...(isStoreBuild ? ['android.permission.REQUEST_INSTALL_PACKAGES'] : []),
      ],
      // A copy on another device could not read its secrets.
      allowBackup: false,
      googleServicesFile: GOOGLE_SERVICES_JSON,
      intentFilters: sites.map((host) => ({
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host }],
        category: ['BROWSABLE', 'DEFAULT'],
      })),
    },
    ios: {
      googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
      associatedDomains: sites.length > 0 ? sites.map((host) => `applinks:${host}`) : undefined,
      infoPlist: {
        ...PERMISSION_TEXTS,
        // The texts of libraries follow the phone's language too.
        CFBundleAllowMixedLocalizations: true,
        LSApplicationQueriesSchemes: LINK_SCHEMES,
        UIBackgroundModes: ['remote-notification'],
      },
      privacyManifests: {
        // The application asks whether advertising may follow the player, and the attribution service then does.
        NSPrivacyTracking: true,
        NSPrivacyTrackingDomains: (env.TRACKING_DOMAINS ?? '').split(',').filter(Boolean),
        NSPrivacyCollectedDataTypes: collectedData,
      },
      // An archive for the store gets the production environment by itself.
      entitlements: {
        'aps-environment': 'development',
        'com.apple.developer.devicecheck.appattest-environment': 'development',
      },
    },
    locales: Object.fromEntries(
      Object.entries(TRANSLATED_PERMISSION_TEXTS).map(([language, ios]) => [language, { ios }]),
    ),
    plugins: [
      // The first plugin writes last: it finds what the libraries' own have written.
      './native/plugin.ts',
      [
        'expo-build-properties',
        {
          android: {
            // Others are in emulators, not in players' phones, and would double the download.
            buildArchs: ['armeabi-v7a', 'arm64-v8a'],
            manifestQueries: {
              intent: LINK_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
            },
          },
          ios: { useFrameworks: 'static', forceStaticLinking: STATIC_PODS },
        },
      ],
      ['expo-media-library', { granularPermissions: [] }],
      'expo-tracking-transparency',
      'react-native-appsflyer',
      'react-native-ota-hot-update',
      ...(GOOGLE_SERVICES_JSON || GOOGLE_SERVICE_INFO_PLIST
        ? ['@react-native-firebase/app', '@react-native-firebase/app-check']
        : []),
      // Sends the source maps of a release; without an account the build would stop there.
      ...(SENTRY_ORG && SENTRY_PROJECT
        ? [
            ['@sentry/react-native', { organization: SENTRY_ORG, project: SENTRY_PROJECT }] as [
              string,
              object,
            ],
          ]
        : []),
    ],
  };
}
