import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * One function for as long as the component lives, which runs what the latest drawing was given. For the effects of
 * libraries, such as `useFocusEffect`: React's own `useEffectEvent` may only be called in those of React.
 */
export function useLatestCallback<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
