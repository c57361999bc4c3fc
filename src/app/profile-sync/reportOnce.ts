import { errorReporting } from '@/shared/platform/errorReporting';

/** Fewer failures than this may be a passing problem. */
const WORTH_A_REPORT = 6;

/** Reports a background job that fails again and again only once. Create one for each run. */
export function reportOnce(signal: AbortSignal) {
  let failures = 0;
  let isReported = false;
  const report = (failure: unknown) => {
    if (!isReported) errorReporting.captureException(failure);
    isReported = true;
  };
  return {
    onFailedAttempt(failure: unknown) {
      failures += 1;
      if (failures === WORTH_A_REPORT) report(failure);
    },
    /** An aborted job has not failed. */
    onGivenUp(failure: unknown) {
      if (!signal.aborted) report(failure);
    },
  };
}
