/** Key-value store of this installation: synchronous, survives restarts, not secret. */
export type Storage = {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | number | boolean): void;
  remove(key: string): void;
  getAllKeys(): string[];
  /** Nothing was stored when this run began: the application has just been installed. */
  readonly startedEmpty: boolean;
};
