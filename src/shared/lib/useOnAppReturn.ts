import { useEffect, useEffectEvent } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

/** Runs each time the application comes back to the foreground. */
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
