/**
 * What failed is asked again when that may help: the network is back, the application is in front again, a session has
 * ended. Queries on screen, stores of server data and failed widgets listen already; whoever asks the server in another
 * way adds a listener, which looks by itself whether it has failed.
 */
const listeners = new Set<() => void>();

export function onAskAgain(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function askAgain(): void {
  for (const listener of [...listeners]) listener();
}
