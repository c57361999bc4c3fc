import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppActive } from '@/shared/lib/useAppActive';

/** Whether the player sees the screen: nothing may open while he is elsewhere. */
export function useIsSeen(): boolean {
  const isFocused = useIsFocused();
  const isActive = useAppActive();
  return isFocused && isActive;
}

/**
 * Runs once there is a subject and the player sees the screen. Delayed a little, because a navigator that has just
 * mounted loses what its screens ask for at once.
 */
export function useWhenSeen(subject: string | undefined, run: () => unknown): void {
  const isSeen = useIsSeen();
  const onSeen = useEffectEvent(run);
  useEffect(() => {
    if (!subject || !isSeen) return undefined;
    let isWanted = true;
    queueMicrotask(() => isWanted && onSeen());
    return () => {
      isWanted = false;
    };
  }, [subject, isSeen]);
}
