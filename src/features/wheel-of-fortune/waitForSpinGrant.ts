import { SpinGrantStatus } from '@/shared/api/federated';
import type { SpinResult } from './model';

const INTERVAL_MS = 2_000;
const MAX_ATTEMPTS = 90;

/**
 * The server credits a prize some time after the spin. Sending the same spin again returns its status; undefined when
 * that takes too long or the session has ended.
 */
export async function waitForSpinGrant(
  resend: () => Promise<SpinResult>,
  isAwaited: () => boolean,
): Promise<SpinResult | undefined> {
  for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt++) {
    await new Promise((resolve) => setTimeout(resolve, INTERVAL_MS));
    if (!isAwaited()) return undefined;
    const result = await resend().catch(() => undefined);
    if (!isAwaited()) return undefined;
    if (result && result.grantStatus !== SpinGrantStatus.Pending) return result;
  }
  return undefined;
}
