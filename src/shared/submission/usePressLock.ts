import { useId } from 'react';
import { createPlayerStore } from '@/shared/session';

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

  return { isRunning, run: <Value>(job: () => Promise<Value>) => runLocked(lock, job) };
}
