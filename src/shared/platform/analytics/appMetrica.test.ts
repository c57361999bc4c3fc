import AppMetrica from '@appmetrica/react-native-analytics';

jest.mock('@appmetrica/react-native-analytics', () => ({
  __esModule: true,
  default: { activate: jest.fn(), reportEvent: jest.fn(), setUserProfileID: jest.fn() },
}));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('../firebase', () => ({}));

test('events before the activation, which the library does not survive, wait for it', () => {
  const { appMetrica } = jest.requireActual<typeof import('./index')>('./index');
  appMetrica.reportEvent('am_first');
  expect(AppMetrica.reportEvent).not.toHaveBeenCalled();
  appMetrica.activate('key');
  appMetrica.reportEvent('am_second');
  expect(jest.mocked(AppMetrica.reportEvent).mock.calls.map(([name]) => name)).toEqual([
    'am_first',
    'am_second',
  ]);
});
