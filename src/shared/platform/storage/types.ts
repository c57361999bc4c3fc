import type { StoredKey } from '@/shared/config/storedKeys';

/** Key-value store of this installation: synchronous, survives restarts, not secret. */
export type Storage = {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  /** False when the device is full: the old value stays. Never fails, so that no caller has to handle it. */
  set(key: StoredKey, value: string | number | boolean): boolean;
  remove(key: string): void;
  getAllKeys(): string[];
  /** Nothing was stored when this run began: the application has just been installed. */
  readonly startedEmpty: boolean;
};
