import type { ExpoConfig } from 'expo/config';
import { siteOriginsOf } from '../src/shared/config/siteOrigins';
import { collectedData } from './collectedData';
import { PERMISSION_TEXTS, TRANSLATED_PERMISSION_TEXTS } from './permissionTexts';
import type { Environment } from './prebuilt';

/** The native side of a build: what the systems must be told beforehand. Every key may be missing. */
type Native = Pick<ExpoConfig, 'android' | 'ios' | 'locales' | 'plugins'>;

/**
 * URL schemes of other applications that links and payment pages may open: the systems hide those not declared here.
 */
const LINK_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'upi', 'whatsapp', 'tg', 'viber'];

/**
 * Pods that others import although their own headers include React Native's. In a framework Xcode refuses that:
 * "include of non-modular header".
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
  // Links of verified sites open in the application. A site with a port can't be verified.
  const sites = siteOriginsOf({ FEDERATED_APOLLO_URL, APOLLO_URL, SITE_ORIGIN, SITE_FAMILIES })
    .map((origin) => new URL(origin).host)
    .filter((host) => !host.includes(':'));
  return {
    android: {
      permissions: ['CAMERA', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'],
      blockedPermissions: [
        'android.permission.SYSTEM_ALERT_WINDOW',
        // We save pictures and never read them.
        'android.permission.READ_EXTERNAL_STORAGE',
        'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
        // Stores reject applications that install packages.
        ...(isStoreBuild ? ['android.permission.REQUEST_INSTALL_PACKAGES'] : []),
      ],
      // On another device the restored data could not be decrypted.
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
        // The attribution service tracks players who allow it.
        NSPrivacyTracking: true,
        NSPrivacyTrackingDomains: (env.TRACKING_DOMAINS ?? '').split(',').filter(Boolean),
        NSPrivacyCollectedDataTypes: collectedData,
      },
      // Xcode switches to production when it archives for the store.
      entitlements: {
        'aps-environment': 'development',
        'com.apple.developer.devicecheck.appattest-environment': 'development',
      },
    },
    locales: Object.fromEntries(
      Object.entries(TRANSLATED_PERMISSION_TEXTS).map(([language, ios]) => [language, { ios }]),
    ),
    plugins: [
      // Plugins run in reverse order: ours is the first in the list so that it runs after those of the libraries.
      './native/plugin.ts',
      [
        'expo-build-properties',
        {
          android: {
            // Other architectures are for emulators and would double the download.
            buildArchs: ['armeabi-v7a', 'arm64-v8a'],
            manifestQueries: {
              intent: LINK_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
            },
          },
          // From iOS 27 on only applications with scenes start.
          ios: { useFrameworks: 'static', forceStaticLinking: STATIC_PODS, enableSceneSupport: true },
        },
      ],
      ['expo-media-library', { granularPermissions: [] }],
      'expo-tracking-transparency',
      'react-native-appsflyer',
      'react-native-ota-hot-update',
      ...(GOOGLE_SERVICES_JSON || GOOGLE_SERVICE_INFO_PLIST
        ? ['@react-native-firebase/app', '@react-native-firebase/app-check']
        : []),
      // Uploads the source maps of a release. Without an account the upload would fail the build.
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
