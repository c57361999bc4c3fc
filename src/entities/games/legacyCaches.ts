import { storage } from '@/shared/platform/storage';

const CURRENT_GAMES = 'gamesByCategory.v4.';

/** Removes what earlier versions of the application kept of categories and their games. */
export function clearLegacyGameCaches(): void {
  storage.remove('mainCategories.settings');
  storage.remove('mainCategories.timestamp');
  for (const key of storage.getAllKeys()) {
    if (key.startsWith('gamesByCategory.') && !key.startsWith(CURRENT_GAMES)) storage.remove(key);
  }
}

export function clearLegacyProviderCaches(): void {
  storage.remove('providers.settings');
  storage.remove('providers.timestamp');
}
