import type { PhoneParts, System } from '../phone';

const display = { width: 390, height: 844, scale: 3, fontScale: 1 };
const displayInPixels = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
/** What the status bar and the system's own bar cover. */
export const insetsOf = (system: System) => ({
  ...(system === 'ios' ? { top: 59, bottom: 34 } : { top: 24, bottom: 16 }),
  left: 0,
  right: 0,
});

export const networkState = (isConnected: boolean) => ({
  type: isConnected ? 'wifi' : 'none',
  isConnected,
  isInternetReachable: isConnected,
  details: isConnected ? { isConnectionExpensive: false } : null,
});

/** What React Native and small libraries tell about an ordinary phone. */
export const device = ({ system, config, locale, radio, onException, openUrl }: PhoneParts) => ({
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    ...(system === 'ios'
      ? { osVersion: '18.0', interfaceIdiom: 'phone' }
      : { Version: 34, uiMode: 'normal' }),
  },
  SourceCode: { scriptURL: 'file:///index.bundle' },
  DeviceInfo: {
    Dimensions: {
      window: display,
      screen: display,
      windowPhysicalPixels: displayInPixels,
      screenPhysicalPixels: displayInPixels,
    },
  },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
  AppState: {
    initialAppState: 'active',
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'dark' },
  PermissionsAndroid: { requestPermission: async () => 'granted' },
  ExceptionsManager: { reportException: onException },
  [system === 'ios' ? 'LinkingManager' : 'IntentAndroid']: { openURL: async (url: string) => openUrl(url) },
  RNDeviceInfo: {
    bundleId: config.extra.applicationId,
    appName: config.name,
    appVersion: config.version,
    buildNumber: '1000000',
    systemVersion: system === 'ios' ? '18.0' : '14',
    model: system === 'ios' ? 'iPhone 16' : 'Pixel 7',
    brand: system === 'ios' ? 'Apple' : 'google',
    deviceType: 'Handset',
    uniqueId: 'device-1',
    isTablet: false,
    getUserAgent: async () => 'Mozilla/5.0 (Linux; Android 14)',
  },
  RNLocalize: {
    getLocales() {
      const { language, region } = new Intl.Locale(locale);
      return [{ countryCode: region, languageTag: locale, languageCode: language, isRTL: false }];
    },
  },
  RNCNetInfo: { getCurrentState: async () => networkState(radio.isOn) },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: insetsOf(system),
      frame: { x: 0, y: 0, width: display.width, height: display.height },
    },
  },
  KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0, width: 0, height: 0 }) },
  RNGetRandomValues: {
    getRandomBase64: (length: number) =>
      Buffer.from(crypto.getRandomValues(new Uint8Array(length))).toString('base64'),
  },
});
