import { seam } from '@test/seam';
import { settle } from '@test/server';
import { apolloClient } from '@/shared/api';
import { files } from '@/shared/platform/files';
import { packageInstaller } from '@/shared/platform/packageInstaller';
import { scriptUpdates } from '@/shared/platform/scriptUpdates';
import { isSignedBundle } from './bundleSignature';
import { useOtaUpdate } from './useOtaUpdate';
import { useStandardUpdate } from './useStandardUpdate';

jest.mock('@/shared/api', () => ({ apolloClient: { query: jest.fn() } }));
jest.mock('@/shared/config', () => ({
  AppConfig: { OTA_BUNDLE_VERSION: '9', OTA_PUBLIC_KEY: 'key' },
  getDeeplinkScheme: () => 'orvane',
}));
jest.mock('./bundleSignature');

const send = globalThis.fetch;
beforeEach(() => {
  useOtaUpdate.setState(useOtaUpdate.getInitialState());
  useStandardUpdate.setState(useStandardUpdate.getInitialState());
  jest.spyOn(console, 'error').mockImplementation();
  globalThis.fetch = async () => new Response('signature');
});
afterEach(() => {
  globalThis.fetch = send;
});

describe('script updates', () => {
  const url = 'https://updates.example/bundle.zip';
  const offer = (update: object) => {
    const otaUpdates = [{ nativeVersion: '1.2.3', buildNumber: '12', androidBundle: { url }, ...update }];
    jest
      .mocked(apolloClient.query)
      .mockResolvedValue({ data: { getAppConfig: { data: { otaUpdates } } } } as never);
    jest.mocked(isSignedBundle).mockReturnValue(true);
    return jest.spyOn(scriptUpdates, 'install').mockResolvedValue();
  };

  test.each<[string, object, number, boolean]>([
    ['a newer build', {}, 0, true],
    ['a build that is installed already', {}, 12, false],
    ['a build that the package has itself', { buildNumber: 9 }, 0, false],
    ['no build number', { buildNumber: 'x' }, 0, false],
    ['another version’s build', { nativeVersion: '1.2.4' }, 0, false],
    ['a forced build without an address', { forceUpdate: true, androidBundle: null }, 0, false],
  ])('%s', async (_, update, installed, isInstalled) => {
    const install = offer(update);
    jest.spyOn(scriptUpdates, 'getInstalledBuild').mockResolvedValue(installed);
    await useOtaUpdate.getState().checkUpdates();
    expect(install.mock.calls).toEqual(
      isInstalled ? [[{ path: '/cache/script-update', build: 12, restart: false }]] : [],
    );
    expect(useOtaUpdate.getState().forceUpdateInProgress).toBe(false);
    expect(seam.state.reports).toEqual([]);
  });

  test('a forced build that crashed and was taken back does not come again, and blocks nobody', async () => {
    const install = offer({ forceUpdate: true });
    jest.spyOn(scriptUpdates, 'wasTakenBack').mockImplementation(async (build) => build === 12);
    await useOtaUpdate.getState().checkUpdates();
    expect(install).not.toHaveBeenCalled();
    expect(useOtaUpdate.getState().forceUpdateInProgress).toBe(false);
    expect(seam.state.reports).toHaveLength(1);
  });

  test('a check that was too early or did not reach the server is repeated until it does', async () => {
    const { checkUpdates, checkMissedUpdates } = useOtaUpdate.getState();
    const install = offer({});
    const ask = jest.mocked(apolloClient.query).mockClear();
    // Started by a push message.
    seam.state.appState = 'background';
    await checkUpdates();
    expect(ask).not.toHaveBeenCalled();
    seam.state.appState = 'active';
    ask.mockRejectedValueOnce(new TypeError('Network request failed'));
    for (let times = 0; times < 3; times += 1) {
      checkMissedUpdates();
      await settle();
    }
    expect([ask.mock.calls.length, install.mock.calls.length]).toEqual([2, 1]);
  });

  test.each<[string, () => void]>([
    ['a stranger signed', () => jest.mocked(isSignedBundle).mockReturnValue(false)],
    [
      'has no signature beside it',
      () => {
        globalThis.fetch = async () => new Response('signature', { status: 404 });
      },
    ],
    ['is not served', () => jest.spyOn(files, 'download').mockRejectedValue(new Error('status 404'))],
  ])('a forced bundle that %s is not installed, and its page stays', async (_, spoil) => {
    const install = offer({ forceUpdate: true });
    spoil();
    await useOtaUpdate.getState().checkUpdates();
    expect(install).not.toHaveBeenCalled();
    expect(useOtaUpdate.getState().forceUpdateInProgress).toBe(true);
    expect(seam.state.reports).toHaveLength(1);
  });
});

describe('package updates', () => {
  const link = 'https://updates.example/app.apk';
  const start = () => useStandardUpdate.getState().startUpdate(link, 'failed');

  test('one press or two: one download, handed to the installer', async () => {
    const download = jest.spyOn(files, 'download');
    const install = jest.spyOn(packageInstaller, 'installApk');
    jest.spyOn(packageInstaller, 'checkInstallPermission').mockResolvedValue(false);
    jest.spyOn(packageInstaller, 'requestInstallPermission').mockResolvedValue(true);
    await Promise.all([start(), start()]);
    expect(download).toHaveBeenCalledTimes(1);
    expect(install.mock.calls).toEqual([['/cache/app-update.apk']]);
    expect(useStandardUpdate.getState()).toMatchObject({ isDownloading: false, downloadProgress: 100 });
  });

  test('without the permission the player installs by hand', async () => {
    jest.spyOn(packageInstaller, 'checkInstallPermission').mockResolvedValue(false);
    jest.spyOn(packageInstaller, 'requestInstallPermission').mockResolvedValue(false);
    await start();
    expect(seam.state.openedUrls).toEqual([link]);
  });

  test('after a failure the player may try again', async () => {
    jest.spyOn(packageInstaller, 'checkInstallPermission').mockResolvedValue(true);
    const download = jest.spyOn(files, 'download').mockRejectedValueOnce(new Error('cut off'));
    await start();
    expect(useStandardUpdate.getState()).toMatchObject({ isDownloading: false, downloadProgress: 0 });
    expect(seam.state.reports).toHaveLength(1);
    await start();
    expect(download).toHaveBeenCalledTimes(2);
  });
});
