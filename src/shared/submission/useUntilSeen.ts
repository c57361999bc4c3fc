import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Waits until the player looks at the screen, so that a late answer moves nothing under his fingers elsewhere. False
 * when the screen has gone.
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
