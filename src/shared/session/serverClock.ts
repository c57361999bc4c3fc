import { storage } from '@/shared/platform/storage';

const OFFSET_KEY = 'authServerClockOffsetMs';

/** Notes what the server's clock says at this moment. */
export const setServerTime = (milliseconds: number): void =>
  void storage.set(OFFSET_KEY, milliseconds - Date.now());

/**
 * Milliseconds since the epoch by the server's clock: for everything that it sets a time for. Each token that it gives
 * and each answer measure how far the phone's clock is off.
 */
export const serverNow = (): number => Date.now() + (storage.getNumber(OFFSET_KEY) ?? 0);

/** Smaller differences are only latency. */
const TOLERANCE_MS = 5_000;

/** Measures the server's clock by an answer's date. A browser tells it where the server allows that. */
export function readServerDate(answer: Response | undefined): void {
  const time = Date.parse(answer?.headers?.get('date') ?? '');
  if (Math.abs(time - serverNow()) > TOLERANCE_MS) setServerTime(time);
}
