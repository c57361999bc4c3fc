import { withTimeout } from '@/shared/lib/withTimeout';
import { attestation } from '@/shared/platform/attestation';
import type { AttestationProviders } from '@/shared/platform/attestation/types';
import { errorReporting } from '@/shared/platform/errorReporting';

const LIMIT_MS = 3_000;

/** Resolves with true once the service has started; never rejects. */
let start: Promise<boolean> | undefined;

function note(message: string, level: 'info' | 'warning', error: unknown) {
  const data = { error: error instanceof Error ? error.message : String(error) };
  errorReporting.addBreadcrumb({ category: 'app-check', level, message, data });
}

/** Starts device attestation without waiting for it; only the first call counts. */
export function initAppCheck(providers: AttestationProviders): void {
  start ??= attestation.start(providers).then(
    () => true,
    (error) => {
      note('App Check initialization failed', 'warning', error);
      return false;
    },
  );
}

/** Proof of a genuine installation, or undefined when there is none in time. Never fails. */
export async function getAppCheckToken(): Promise<string | undefined> {
  if (!start || !(await withTimeout(start, LIMIT_MS))) return undefined;
  try {
    return (await withTimeout(attestation.getToken(), LIMIT_MS)) || undefined;
  } catch (error) {
    note('App Check token unavailable', 'info', error);
    return undefined;
  }
}
