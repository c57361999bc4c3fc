import { storage } from '@/shared/platform/storage';

const OFFSET_KEY = 'authServerClockOffsetMs';

/** Sets the server's time at this moment. */
export const setServerTime = (milliseconds: number): void =>
  void storage.set(OFFSET_KEY, milliseconds - Date.now());

/**
 * The server's time in milliseconds since the epoch, for all deadlines that it sets. Each new token and each answer
 * measure the difference to the phone's clock.
 */
export const serverNow = (): number => Date.now() + (storage.getNumber(OFFSET_KEY) ?? 0);

/** Smaller differences are only latency. */
const TOLERANCE_MS = 5_000;

/** Measures the server's clock by an answer's date header. A browser can read that only if the server allows it. */
export function readServerDate(answer: Response | undefined): void {
  const time = Date.parse(answer?.headers?.get('date') ?? '');
  if (Math.abs(time - serverNow()) > TOLERANCE_MS) setServerTime(time);
}
