import { AppConfig } from '@/shared/config';
import type { Network, NetworkState } from './types';

/** A browser knows only whether there is a network; only a request shows whether the server can be reached. */
async function probe(): Promise<NetworkState> {
  if (!navigator.onLine) return { isConnected: false, isInternetReachable: false };
  try {
    // `no-cors`: any answer counts, also an error page.
    await fetch(AppConfig.APOLLO_URL, {
      method: 'HEAD',
      mode: 'no-cors',
      cache: 'no-store',
      signal: AbortSignal.timeout(5_000),
    });
    return { isConnected: true, isInternetReachable: true };
  } catch {
    return { isConnected: true, isInternetReachable: false };
  }
}

export const network: Network = {
  read: probe,
  refresh: probe,
  isCutOff: async () => !navigator.onLine,
  subscribe(listener) {
    let active = true;
    const tell = async () => {
      const state = await probe();
      if (active) listener(state);
    };
    void tell();
    addEventListener('online', tell);
    addEventListener('offline', tell);
    return () => {
      active = false;
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  },
};
