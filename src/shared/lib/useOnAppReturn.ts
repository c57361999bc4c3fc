import { useEffect, useEffectEvent } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

/** Runs each time the player comes back from another application, or from another phone. */
export function useOnAppReturn(run: () => void): void {
  const onReturn = useEffectEvent(run);
  useEffect(
    () =>
      lifecycle.subscribe((state) => {
        if (state === 'active') onReturn();
      }),
    [],
  );
}
