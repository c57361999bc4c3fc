/** `null`: not known (yet). */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export type Network = {
  /** The state as last seen. */
  read(): Promise<NetworkState>;
  /** The state after a fresh look. */
  refresh(): Promise<NetworkState>;
  /** Whether nothing can leave the device now. False also when nobody can say. */
  isCutOff(): Promise<boolean>;
  /** Reports the current state soon after the call, then every change; returns the function that unsubscribes. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
