import { useId } from 'react';
import { create } from 'zustand';
import { followSession } from '@/shared/session';

/** What runs, by the name of its lock. It outlives the screen: a form that is opened anew finds its lock closed. */
const useRunning = create<Readonly<Record<string, symbol>>>()(() => ({}));

// The next player has not pressed anything.
followSession({ onEnded: () => useRunning.setState({}, true) });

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
 * One press, one effect: a job that is started while another one runs is ignored. Without a name the lock belongs to
 * the component; whatever must not happen twice, a payment above all, names its lock.
 */
export function usePressLock(name?: string) {
  const own = useId();
  const lock = name ?? own;
  const isRunning = useRunning((running) => lock in running);

  return { isRunning, run: <Value>(job: () => Promise<Value>) => runLocked(lock, job) };
}
