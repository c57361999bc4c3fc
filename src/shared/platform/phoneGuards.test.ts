import { seam } from '@test/seam';
import { Linking } from 'react-native';
import type { Files } from './files/types';
import type { Links } from './links/types';
import type { ScriptUpdates } from './scriptUpdates/types';
import type { Storage } from './storage/types';

/** The phone's implementation, which other tests replace. */
const { links } = jest.requireActual<{ links: Links }>('./links/index');
const { files } = jest.requireActual<{ files: Files }>('./files/index');

const { scriptUpdates } = jest.requireActual<{ scriptUpdates: ScriptUpdates }>('./scriptUpdates/index');

jest.mock('react-native-mmkv', () => ({ createMMKV: () => ({ getAllKeys: () => [] }) }));
const mockFetch = jest.fn();
const mockDirs = { CacheDir: '/cache', DocumentDir: '/files' };
const mockMove = jest.fn(async (..._paths: string[]) => {});
const mockUnlink = jest.fn(async (_path: string) => {});
const mockUpdater: string[] = [];
const mockMetadata = jest.fn(async (): Promise<string | null> => null);
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      get dirs() {
        return mockDirs;
      },
      unlink: (path: string) => mockUnlink(path),
      ls: async () => ['mmkv', 'scripts-14'],
      mkdir: async () => {},
      mv: (...paths: string[]) => mockMove(...paths),
    },
    config: () => ({ fetch: (...request: unknown[]) => mockFetch(...request) }),
  },
}));

jest.mock('react-native-ota-hot-update/src/NativeOtaHotUpdate', () => ({
  __esModule: true,
  default: {
    getCurrentVersion: async () => '0',
    clearAllBundles: async () => mockUpdater.push('clear'),
    setupBundlePath: async () => mockUpdater.push('install'),
    setCurrentVersion: async () => true,
    restart: () => mockUpdater.push('restart'),
    getUpdateMetadata: () => mockMetadata(),
  },
}));

test('a link that could run code is never opened', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  expect(await links.canOpen('javascript:alert(1)')).toBe(false);
  await expect(links.open('javascript:alert(1)')).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
  await links.open('https://a.example');
  expect(open).toHaveBeenCalledWith('https://a.example');
});

test.each([
  ['http://a.example/app.apk', [], false],
  ['https://a.example/app.apk', ['http://b.example/app.apk'], false],
  ['https://a.example/app.apk', ['https://b.example/app.apk'], true],
])('a file of %s, redirected to %j, is kept: %s', async (url, redirects, isKept) => {
  mockFetch.mockResolvedValue({ info: () => ({ status: 200, redirects }) });
  const download = files.download(url, 'app.apk');
  if (isKept) await expect(download).resolves.toBe('/cache/app.apk');
  else await expect(download).rejects.toThrow();
  expect(mockFetch).toHaveBeenCalledTimes(url.startsWith('https') ? 1 : 0);
  mockFetch.mockClear();
});

test('a script bundle unpacks into a folder of its own, which tells after a crash what was taken back', async () => {
  await scriptUpdates.install({ path: '/cache/update', build: 12, restart: false });
  expect(mockMove).toHaveBeenCalledWith('/cache/update', '/files/scripts-1.2.3.45-12/scripts.zip');
  expect(await scriptUpdates.wasTakenBack(12)).toBe(false);
  mockMetadata.mockResolvedValue('/files/scripts-1.2.3.45-12/output_v12/index.bundle');
  expect(await Promise.all([1, 2, 12].map(scriptUpdates.wasTakenBack))).toEqual([false, false, true]);
  // The next package may run the same build.
  mockMetadata.mockResolvedValue('/files/scripts-1.2.2.45-12/output_v12/index.bundle');
  expect(await scriptUpdates.wasTakenBack(12)).toBe(false);
});

test('a forced bundle replaces those of an older package, and restarts once Android has stored it', async () => {
  jest.useFakeTimers();
  mockUpdater.length = 0;
  mockUnlink.mockClear();
  const installed = scriptUpdates.install({ path: '/cache/update', build: 3, restart: true });
  await jest.advanceTimersByTimeAsync(200);
  expect(mockUpdater).toEqual(['clear', 'install']);
  expect(mockUnlink.mock.calls).toEqual([['/files/scripts-14'], ['/files/scripts-1.2.3.45-3']]);
  await jest.advanceTimersByTimeAsync(800);
  await installed;
  expect(mockUpdater).toEqual(['clear', 'install', 'restart']);
  jest.useRealTimers();
});

test.each([
  ['inactive', true],
  ['background', false],
] as const)(
  'a start without stored data while the application is %s is the first one: %s',
  (state, isFirst) => {
    seam.state.appState = state;
    jest.isolateModules(() => {
      const { storage } = jest.requireActual<{ storage: Storage }>('./storage/index');
      expect(storage.startedEmpty).toBe(isFirst);
    });
  },
);
