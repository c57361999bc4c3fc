import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * A function with a stable identity that runs the callback of the latest render. For effects of libraries, such as
 * `useFocusEffect`: React's own `useEffectEvent` may only be called in React's effects.
 */
export function useLatestCallback<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
