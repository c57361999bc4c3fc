import { useEffect } from 'react';
import { storage } from '@/shared/platform/storage';
import { forgetStoredCopies } from '@/shared/session';

const KEY = 'unfinishedStarts';
const STANDS_AFTER_MS = 3_000;

/** When two starts in a row did not last, stored server data may be the cause: this start drops it. */
export function beginStart(): void {
  const unfinished = storage.getNumber(KEY) ?? 0;
  if (unfinished >= 2) forgetStoredCopies();
  storage.set(KEY, unfinished + 1);
}

/** A start has succeeded when its screens have stood for a while. */
export function useFinishedStart(isReady: boolean): void {
  useEffect(() => {
    if (!isReady) return undefined;
    const timer = setTimeout(() => storage.remove(KEY), STANDS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isReady]);
}
