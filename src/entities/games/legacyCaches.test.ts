import { seam } from '@test/seam';
import { storage } from '@/shared/platform/storage';
import { clearLegacyGameCaches } from './legacyCaches';

test('only retired formats of the stored games go', () => {
  const retired = ['mainCategories.settings', 'gamesByCategory.slots', 'gamesByCategory.v3.slots'];
  const current = ['gamesByCategory.v4.slots', 'mainCategories.v2.settings', 'deviceId'];
  for (const key of [...retired, ...current]) seam.state.stored.set(key, 'x');
  clearLegacyGameCaches();
  expect(storage.getAllKeys().sort()).toEqual(current.sort());
});
