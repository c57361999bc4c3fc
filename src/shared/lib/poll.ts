import { lifecycle } from '@/shared/platform/lifecycle';

/** `isWanted`: false once the answer is no longer needed. */
type Task = (isWanted: () => boolean) => Promise<unknown>;

/**
 * Runs the task repeatedly while the application is in the foreground, with an interval after each run; with `atOnce`
 * the first time immediately, in the background too. Returns the function that stops it.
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
