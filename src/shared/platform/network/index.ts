import { addEventListener, fetch, type NetInfoState, refresh } from '@react-native-community/netinfo';
import { AppConfig } from '@/shared/config';
import { withTimeout } from '@/shared/lib/withTimeout';
import type { Network, NetworkState } from './types';

const PROBE_LIMIT_MS = 2_000;

const pick = ({ isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  isConnected,
  isInternetReachable,
});

export const network: Network = {
  read: async () => pick(await fetch()),
  refresh: async () => pick(await refresh()),
  async isCutOff() {
    if ((await fetch()).isConnected !== false) return false;
    // The system may not have noticed yet that the network is back, so a request decides.
    const probe = globalThis.fetch(AppConfig.APOLLO_URL, { method: 'HEAD' }).then(
      () => false,
      () => true,
    );
    return (await withTimeout(probe, PROBE_LIMIT_MS)) ?? false;
  },
  subscribe: (listener) => addEventListener((state) => listener(pick(state))),
};
