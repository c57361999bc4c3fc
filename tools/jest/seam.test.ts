import { secureStore } from '@/shared/platform/secureStore';
import { storage } from '@/shared/platform/storage';
import { seam } from './seam';

describe('the device in unit tests', () => {
  test('keeps what a module stored, after a second start of the application too', () => {
    storage.set('installedScriptBuild', 3);
    jest.resetModules();
    const again = require('@/shared/platform/storage').storage as typeof storage;
    expect([again.getNumber('installedScriptBuild'), again.getString('installedScriptBuild')]).toEqual([
      3,
      undefined,
    ]);
    jest.spyOn(secureStore, 'read').mockRejectedValue(new Error('locked'));
  });

  test('is reset before the next test, spies included', async () => {
    expect(storage.getAllKeys()).toEqual([]);
    await expect(secureStore.read()).resolves.toBeNull();
    expect(seam.state.reports).toEqual([]);
  });
});
