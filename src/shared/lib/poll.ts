import { lifecycle } from '@/shared/platform/lifecycle';

/** `isWanted`: false once nobody waits for the answer any more. */
type Task = (isWanted: () => boolean) => Promise<unknown>;

/**
 * Runs the task repeatedly while the application is in the foreground, an interval after the last run has ended. The
 * task handles its own failures. Returns the function that stops it.
 */
export function poll(task: Task, intervalMs: number, { atOnce = false } = {}): () => void {
  let isRunning = true;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function run() {
    if (lifecycle.current() === 'active') await task(() => isRunning).catch(() => {});
    if (isRunning) timer = setTimeout(run, intervalMs);
  }

  if (atOnce) void run();
  else timer = setTimeout(run, intervalMs);
  return () => {
    isRunning = false;
    clearTimeout(timer);
  };
}
