/**
 * Retries what has failed when that may help: the network is back, the application is in the foreground again, or a
 * session has ended. Queries on screen, stores of server data and failed widgets listen already. Other requests add a
 * listener, which checks itself whether it has failed.
 */
const listeners = new Set<() => void>();

export function onAskAgain(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function askAgain(): void {
  for (const listener of [...listeners]) listener();
}
