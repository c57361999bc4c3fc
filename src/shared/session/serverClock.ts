import { storage } from '@/shared/platform/storage';

const OFFSET_KEY = 'authServerClockOffsetMs';

/** Notes what the server's clock says at this moment. */
export const setServerTime = (milliseconds: number): void =>
  void storage.set(OFFSET_KEY, milliseconds - Date.now());

/**
 * Milliseconds since the epoch by the server's clock: for everything that it sets a time for. Each token that it gives
 * measures how far the phone's clock is off.
 */
export const serverNow = (): number => Date.now() + (storage.getNumber(OFFSET_KEY) ?? 0);
