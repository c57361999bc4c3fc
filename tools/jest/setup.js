require('react-native-gesture-handler/jestSetup');
require('@shopify/flash-list/jestSetup');

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

// Collects the stores, so that each test can reset them: see stores.ts.
jest.doMock('zustand', () => {
  const zustand = jest.requireActual('zustand');
  const { stores } = require('./stores');
  const create = (initializer) => {
    const store = zustand.create(initializer);
    stores.add(store);
    return store;
  };
  return { ...zustand, create: (initializer) => (initializer ? create(initializer) : create) };
});

// Hermes has a navigator; some libraries read its user agent while they load.
if (!globalThis.navigator?.userAgent) {
  Object.defineProperty(globalThis, 'navigator', {
    value: { userAgent: 'jest', product: 'ReactNative' },
    configurable: true,
  });
}

// The platform layer, in memory: see seam.ts.
const { appMetrica, firebaseAnalytics, ...modules } = require('./seam').modules;
for (const name of Object.keys(modules)) {
  jest.doMock(`@/shared/platform/${name}`, () => ({ [name]: modules[name] }));
}
jest.doMock('@/shared/platform/analytics', () => ({ appMetrica, firebaseAnalytics }));
jest.doMock('@/shared/platform/webPage', () => ({
  WebPage: require('./components').WebPage,
  usePagePress: jest.requireActual('@/shared/platform/webPage/usePagePress').usePagePress,
}));
jest.doMock('@/shared/platform/video', () => ({
  NativeVideoPlayer: require('./components').NativeVideoPlayer,
}));
