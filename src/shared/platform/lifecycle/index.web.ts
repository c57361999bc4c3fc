import type { AppState, Lifecycle } from './types';

const current = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

export const lifecycle: Lifecycle = {
  current,
  subscribe(listener) {
    const tell = () => listener(current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
  whenIdle(job, timeoutMs) {
    // Safari has no idle callbacks.
    if (!('requestIdleCallback' in globalThis)) {
      const timer = setTimeout(job, 1);
      return () => clearTimeout(timer);
    }
    const handle = requestIdleCallback(job, { timeout: timeoutMs });
    return () => cancelIdleCallback(handle);
  },
};
