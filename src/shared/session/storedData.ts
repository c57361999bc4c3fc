import { STORED_KEYS } from '@/shared/config/storedKeys';
import { storage } from '@/shared/platform/storage';

type Owner = keyof typeof STORED_KEYS;

const belongsTo = (owner: Owner, key: string): boolean =>
  STORED_KEYS[owner].some((pattern) =>
    pattern.endsWith('*') ? key.startsWith(pattern.slice(0, -1)) : key === pattern,
  );

function forget(...owners: Owner[]): void {
  for (const key of storage.getAllKeys()) {
    if (owners.some((owner) => belongsTo(owner, key))) storage.remove(key);
  }
}

/** Whether the data under this key is deleted with the player's session. */
export const isPlayerKey = (key: string): boolean =>
  belongsTo('player', key) || belongsTo('playerCopies', key);

export const forgetStoredPlayer = (): void => forget('player', 'playerCopies');

/** Deletes everything that the server can send again. */
export const forgetStoredCopies = (): void => forget('copies', 'playerCopies');
