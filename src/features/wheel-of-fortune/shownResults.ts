import { storage } from '@/shared/platform/storage';
import { serverNow } from '@/shared/session';
import { type SpinResult, timeOf } from './model';

/**
 * A spin's result is shown once, also if the application ends before the server knows. The stored mark contains the
 * end of the spin's period, after which it is no longer needed.
 */
const MARKER_PREFIX = 'wheel-result-shown:';

const isLive = (key: string, now: number) => (storage.getNumber(key) ?? 0) > now;

export function rememberResultShown({ spinId, resetAt }: SpinResult, now = serverNow()): void {
  for (const key of storage.getAllKeys()) {
    if (key.startsWith(MARKER_PREFIX) && !isLive(key, now)) storage.remove(key);
  }
  const end = timeOf(resetAt);
  if (end > now) storage.set(`${MARKER_PREFIX}${spinId}`, end);
}

export const wasResultShown = (spinId: string, now = serverNow()): boolean =>
  isLive(`${MARKER_PREFIX}${spinId}`, now);

/** Whether a result that the player has not seen may still be shown. */
export const isResultRestorable = ({ spinId, resetAt }: SpinResult, now = serverNow()): boolean =>
  !wasResultShown(spinId, now) && timeOf(resetAt) > now;
