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
  belongsTo('player', key) || belongsTo('playerMoney', key) || belongsTo('playerCopies', key);

export const forgetStoredPlayer = (): void => forget('player', 'playerMoney', 'playerCopies');

/** Reads what the player has on its way. The returned function stores it again. */
export function keepStoredMoney(): () => void {
  const texts = STORED_KEYS.playerMoney.map((key) => [key, storage.getString(key)] as const);
  return () => {
    for (const [key, text] of texts) if (text !== undefined) storage.set(key, text);
  };
}

/** Deletes everything that the server can send again. */
export const forgetStoredCopies = (): void => forget('copies', 'playerCopies');
