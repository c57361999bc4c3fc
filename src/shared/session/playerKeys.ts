import { STORED_KEYS } from '@/shared/config/storedKeys';
import { storage } from '@/shared/platform/storage';

/** Whether what is stored under the key goes with the player. */
export const isPlayerKey = (key: string): boolean =>
  STORED_KEYS.player.some((pattern) =>
    pattern.endsWith('*') ? key.startsWith(pattern.slice(0, -1)) : key === pattern,
  );

export function forgetStoredPlayer(): void {
  for (const key of storage.getAllKeys()) {
    if (isPlayerKey(key)) storage.remove(key);
  }
}
