import { serverNow } from './serverClock';

const DELAY_MS = 1_000;
const REPEAT_MS = 5_000;
const MAX_REPEATS = 3;
/** A longer timer would fire at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/**
 * Reloads after a deadline: a second later, and a few times more, because the clocks differ and the server may still
 * return the old state. Returns the function that stops it.
 */
export function askAfter(deadline: number, ask: () => void): () => void {
  const target = deadline + DELAY_MS;
  let repeats = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const schedule = () => {
    const remaining = target - serverNow();
    if (remaining <= 0) {
      if (repeats >= MAX_REPEATS) return;
      repeats += 1;
    }
    timer = setTimeout(
      () => {
        if (serverNow() >= target) ask();
        schedule();
      },
      remaining > 0 ? Math.min(remaining, LONGEST_TIMER_MS) : REPEAT_MS,
    );
  };
  schedule();
  return () => clearTimeout(timer);
}
