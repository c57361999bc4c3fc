import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Runs each time the player comes back to the screen. The first time a screen loads what it shows by itself. */
export function useOnReturn(run: () => void): void {
  const wasSeen = useRef(false);
  const onFocus = useEffectEvent(() => {
    if (wasSeen.current) run();
    wasSeen.current = true;
  });
  useFocusEffect(useCallback(() => onFocus(), []));
}
