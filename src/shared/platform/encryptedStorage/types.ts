export type EncryptedStore = {
  getString(key: string): string | undefined;
  /** False when the device has no room: the old value stays. Never fails. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  getAllKeys(): string[];
};

/** Key-value stores of this installation that nobody reads without their key. */
export type EncryptedStorage = {
  /** The key is a text of 32 characters. A store keeps to its first key: take a new name with a new one. */
  open(name: string, key: string): EncryptedStore;
};
