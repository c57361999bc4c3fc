/** `null`: not known (yet). */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export type Network = {
  /** The state as last seen. */
  read(): Promise<NetworkState>;
  /** The state after a fresh look. */
  refresh(): Promise<NetworkState>;
  /** Tells the present state soon after the call, then every change; the answer ends it. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
