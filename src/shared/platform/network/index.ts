import { addEventListener, fetch, type NetInfoState, refresh } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

const pick = ({ isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  isConnected,
  isInternetReachable,
});

export const network: Network = {
  read: async () => pick(await fetch()),
  refresh: async () => pick(await refresh()),
  subscribe: (listener) => addEventListener((state) => listener(pick(state))),
};
