import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';
import type { ServerDataOptions } from './serverEntry';

type Options<Data, Stored> = Pick<ServerDataOptions<Data, Stored, []>, 'keys' | 'write'> & {
  /** Throws for anything that is no copy. */
  read(stored: Stored): Data;
};

/** The stored copy of an answer, and the time when the server sent it. */
export function createStoredCopy<Data, Stored>({
  keys,
  read,
  write = (data) => data,
}: Options<Data, Stored>) {
  return {
    /** A copy that cannot be read is deleted with its time. */
    read(): { data: Data; timestamp: number | undefined } | undefined {
      const text = storage.getString(keys.data);
      if (!text) return undefined;
      try {
        const data = read(JSON.parse(text));
        return { data, timestamp: Number(storage.getString(keys.time)) || undefined };
      } catch (failure) {
        errorReporting.captureException(failure);
        storage.remove(keys.data);
        storage.remove(keys.time);
        return undefined;
      }
    },

    /** If there is no room for the new copy, the old one stays with its own time. */
    write(data: Data, timestamp: number): void {
      if (storage.set(keys.data, JSON.stringify(write(data)))) storage.set(keys.time, String(timestamp));
    },
  };
}
