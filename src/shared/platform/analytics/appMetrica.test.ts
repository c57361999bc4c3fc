import AppMetrica from '@appmetrica/react-native-analytics';
import { seam } from '@test/seam';

jest.mock('@appmetrica/react-native-analytics', () => ({
  __esModule: true,
  default: { activate: jest.fn(), reportEvent: jest.fn(), reportAppOpen: jest.fn() },
}));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('../firebase', () => ({}));

test('events from before the activation, which would crash the library, wait for it', () => {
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

test('the service gets the links that open the application, without the token that confirms an e-mail address', async () => {
  const { appMetrica } = jest.requireActual<typeof import('./index')>('./index');
  seam.state.initialUrl = 'orvane://profile/verify-email?token=secret&utm_source=mail';
  appMetrica.activate('key');
  await Promise.resolve();
  seam.deliverLink('orvane://home?verify-email=secret#top');
  expect(jest.mocked(AppMetrica.reportAppOpen).mock.calls).toEqual(
    expect.arrayContaining([
      ['orvane://profile/verify-email?token=&utm_source=mail'],
      ['orvane://home?verify-email=#top'],
    ]),
  );
  expect(AppMetrica.activate).toHaveBeenCalledWith(
    expect.objectContaining({ appOpenTrackingEnabled: false }),
  );
});
