import { useEffect } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';
import { storage } from '@/shared/platform/storage';
import { forgetStoredCopies } from '@/shared/session';

const KEY = 'unfinishedStarts';
const STANDS_AFTER_MS = 3_000;

/** When two starts in a row have failed, stored server data may be the cause, so it is deleted. */
export function beginStart(): void {
  const unfinished = storage.getNumber(KEY) ?? 0;
  if (unfinished >= 2) forgetStoredCopies();
  storage.set(KEY, unfinished + 1);
}

/**
 * A start has succeeded when a screen other than the splash has been visible for a while, or when the player has
 * left.
 */
export function useFinishedStart(isScreenShown: boolean): void {
  useEffect(() => {
    if (!isScreenShown) return undefined;
    const finish = () => storage.remove(KEY);
    const timer = setTimeout(finish, STANDS_AFTER_MS);
    const stop = lifecycle.subscribe((state) => {
      if (state !== 'active') finish();
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isScreenShown]);
}
