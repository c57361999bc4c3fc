import { withTimeout } from './withTimeout';

/**
 * Asks repeatedly until an answer settles the question or the time is up: the server may still be at work on what was
 * sent. `read` returns undefined while an answer leaves the outcome open; a failed request leaves it open too.
 */
export async function askUntilSettled<Answer, Outcome>(
  ask: () => Promise<Answer>,
  read: (answer: Answer) => Outcome | undefined,
  limitMs: number,
  intervalMs = 500,
): Promise<Outcome | undefined> {
  const end = Date.now() + limitMs;
  for (;;) {
    const answer = await withTimeout(ask(), end - Date.now()).catch(() => undefined);
    const outcome = answer === undefined ? undefined : read(answer);
    if (outcome !== undefined || Date.now() + intervalMs > end) return outcome;
    await new Promise((resolve) => setTimeout(resolve, intervalMs));
  }
}
