import { useId } from 'react';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { createPlayerStore, rememberPlayer } from '@/shared/session';

/**
 * Running jobs by the name of their lock. Outlives the screen, so that a form that is opened again is still locked.
 */
const useRunning = createPlayerStore<Readonly<Record<string, symbol>>>(() => ({}));

function release(lock: string, holder: symbol): void {
  const { [lock]: current, ...others } = useRunning.getState();
  if (current === holder) useRunning.setState(others, true);
}

async function runLocked<Value>(lock: string, job: () => Promise<Value>): Promise<Value | undefined> {
  if (lock in useRunning.getState()) return undefined;
  const holder = Symbol(lock);
  useRunning.setState({ [lock]: holder });
  try {
    return await job();
  } finally {
    release(lock, holder);
  }
}

/**
 * Ignores a job that is started while another one runs. Without a name the lock belongs to the component; anything
 * that must not happen twice, such as a payment, needs a named lock.
 */
export function usePressLock(name?: string) {
  const own = useId();
  const lock = name ?? own;
  const isRunning = useRunning((running) => lock in running);
  const untilSeen = useUntilSeen();

  /**
   * Resolves with what the job returns, as soon as the player is on this screen; with undefined when the press was
   * ignored or he has left. So what speaks to him, such as a toast, comes after a job with a result:
   * `if (await run(save)) showToastSuccess(…)`.
   */
  async function run<Value>(
    job: () => Promise<Value>,
    /** Called with what the job returns when the player has left the screen, unless the session has changed. */
    onLeft?: (value: Value) => void,
  ): Promise<Value | undefined> {
    const isSamePlayer = rememberPlayer();
    const value = await runLocked(lock, job);
    if (await untilSeen()) return value;
    if (value !== undefined && isSamePlayer()) onLeft?.(value);
    return undefined;
  }

  return { isRunning, run };
}
