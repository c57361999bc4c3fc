import { useEffect, useState } from 'react';
import { isOffline } from '@/shared/api';
import { lifecycle } from '@/shared/platform/lifecycle';
import { network } from '@/shared/platform/network';

/** Calls whenever the application comes to the front or the network returns. */
export function onReturn(listener: () => void): () => void {
  let wasActive = lifecycle.current() === 'active';
  let wasOffline = false;
  const stopLifecycle = lifecycle.subscribe((state) => {
    const isActive = state === 'active';
    if (isActive && !wasActive) listener();
    wasActive = isActive;
  });
  const stopNetwork = network.subscribe((state) => {
    const offline = isOffline(state);
    if (wasOffline && !offline) listener();
    wasOffline = offline;
  });
  return () => {
    stopLifecycle();
    stopNetwork();
  };
}

/** Rises with every return, as the `resetKey` of what has failed. */
export function useReturnCount(): number {
  const [count, setCount] = useState(0);
  useEffect(() => onReturn(() => setCount((before) => before + 1)), []);
  return count;
}
