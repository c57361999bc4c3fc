import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Waits until the screen is focused again, so that a late answer does not navigate while the player is elsewhere.
 * Resolves with false when the screen has unmounted.
 */
export function useUntilSeen(): () => Promise<boolean> {
  const navigation = useContext(NavigationContext);
  const onGone = useRef<Set<() => void>>(undefined);
  useEffect(() => {
    const waiting = new Set<() => void>();
    onGone.current = waiting;
    return () => {
      onGone.current = undefined;
      for (const tell of waiting) tell();
    };
  }, []);

  return () =>
    new Promise((resolve) => {
      const waiting = onGone.current;
      if (!waiting) return resolve(false);
      if (!navigation || navigation.isFocused()) return resolve(true);
      const end = (isSeen: boolean) => () => {
        stop();
        waiting.delete(leave);
        resolve(isSeen);
      };
      const leave = end(false);
      const stop = navigation.addListener('focus', end(true));
      waiting.add(leave);
    });
}
