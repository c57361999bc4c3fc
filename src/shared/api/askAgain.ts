const listeners = new Set<() => void>();

/** Told when what has failed may succeed now. */
export function onAskAgain(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function askAgain(): void {
  for (const listener of [...listeners]) listener();
}
