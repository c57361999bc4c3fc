import { lifecycle } from '@/shared/platform/lifecycle';

/** `isWanted`: false once nobody waits for the answer any more. */
type Task = (isWanted: () => boolean) => Promise<unknown>;

/**
 * Runs the task repeatedly while the application is in the foreground, an interval after the last run has ended or
 * failed; with `atOnce` the first time right now, wherever the application is. Returns the function that stops it.
 */
export function poll(task: Task, intervalMs: number, { atOnce = false } = {}): () => void {
  let isRunning = true;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function run() {
    await task(() => isRunning).catch(() => {});
    if (isRunning) wait();
  }
  function wait() {
    timer = setTimeout(() => (lifecycle.current() === 'active' ? run() : wait()), intervalMs);
  }

  if (atOnce) void run();
  else wait();
  return () => {
    isRunning = false;
    clearTimeout(timer);
  };
}
