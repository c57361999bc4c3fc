import { AppState as SystemAppState } from 'react-native';
import type { AppState, Lifecycle } from './types';

/** No state reported yet: the application is starting in the foreground. */
const read = (state: string | null): AppState => {
  if (state === 'background') return state;
  return state === 'active' || state === null ? 'active' : 'inactive';
};

export const lifecycle: Lifecycle = {
  current: () => read(SystemAppState.currentState),
  subscribe(listener) {
    const subscription = SystemAppState.addEventListener('change', (state) => listener(read(state)));
    return () => subscription.remove();
  },
  whenIdle(job, timeoutMs) {
    const handle = requestIdleCallback(job, { timeout: timeoutMs });
    return () => cancelIdleCallback(handle);
  },
};
