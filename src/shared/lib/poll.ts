import { lifecycle } from '@/shared/platform/lifecycle';
import { onAskAgain } from './askAgain';

/** `isWanted`: false once the answer is no longer needed. */
type Task = (isWanted: () => boolean) => Promise<unknown>;

const LONGEST_PAUSE_MS = 30_000;

/**
 * Runs the task repeatedly while the application is in the foreground, with an interval after each run; with `atOnce`
 * the first time immediately, in the background too. Each failure in a row doubles the interval, to spare a server in
 * trouble, until the network or the server is back. Returns the function that stops it.
 */
export function poll(task: Task, intervalMs: number, { atOnce = false } = {}): () => void {
  let isRunning = true;
  let pauseMs = intervalMs;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function run() {
    timer = undefined;
    pauseMs = await task(() => isRunning).then(
      () => intervalMs,
      () => Math.max(intervalMs, Math.min(2 * pauseMs, LONGEST_PAUSE_MS)),
    );
    if (isRunning) wait();
  }
  const runIfActive = () => void (lifecycle.current() === 'active' ? run() : wait());
  function wait() {
    timer = setTimeout(runIfActive, pauseMs);
  }
  const endListening = onAskAgain(() => {
    if (!timer || pauseMs === intervalMs) return;
    clearTimeout(timer);
    runIfActive();
  });

  if (atOnce) void run();
  else wait();
  return () => {
    isRunning = false;
    clearTimeout(timer);
    endListening();
  };
}
