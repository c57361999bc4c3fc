const DELAYS_MS = [1_000, 2_000, 4_000, 8_000, 16_000, 30_000, 60_000];

type RetryOptions = {
  signal: AbortSignal;
  shouldRetry(failure: unknown): boolean;
  /** Called for each failure that is followed by another attempt; the first attempt is number 1. */
  onFailedAttempt?(failure: unknown, attempt: number): void;
};

/**
 * Runs a background job until it succeeds, fails with an error that a retry can't fix, or is aborted. It never gives
 * up by itself, so abort the signal when the job is no longer needed.
 */
export async function retryWithBackoff<T>(
  task: () => Promise<T>,
  { signal, shouldRetry, onFailedAttempt }: RetryOptions,
): Promise<T> {
  for (let attempt = 1; ; attempt += 1) {
    if (signal.aborted) throw new Error('Retry cancelled');
    try {
      return await task();
    } catch (failure) {
      if (signal.aborted || !shouldRetry(failure)) throw failure;
      onFailedAttempt?.(failure, attempt);
    }
    await pause(DELAYS_MS[Math.min(attempt, DELAYS_MS.length) - 1] as number, signal);
  }
}

/** Ends early when the signal aborts. */
function pause(ms: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      resolve();
    };
    const timer = setTimeout(end, ms);
    signal.addEventListener('abort', end);
  });
}
