export type EncryptedStore = {
  getString(key: string): string | undefined;
  /** False when the device is full: the old value stays. Never fails. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  getAllKeys(): string[];
};

/** Encrypted key-value stores of this installation. */
export type EncryptedStorage = {
  /** The key has 32 characters. A store keeps its first key: a new key needs a new name. */
  open(name: string, key: string): EncryptedStore;
};
