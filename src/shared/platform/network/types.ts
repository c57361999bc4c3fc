/** `null`: not known (yet). */
export type NetworkState = { isConnected: boolean | null; isInternetReachable: boolean | null };

export type Network = {
  /** The last known state. */
  read(): Promise<NetworkState>;
  /** The state after checking again. */
  refresh(): Promise<NetworkState>;
  /** Whether no request can succeed now. False when unknown. */
  isCutOff(): Promise<boolean>;
  /** Reports the current state soon after the call, then every change; returns the function that unsubscribes. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
