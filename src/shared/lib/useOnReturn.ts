import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs each time the player comes back to the screen, but not the first time, when the screen loads by itself. */
export function useOnReturn(run: () => void): void {
  const wasSeen = useRef(false);
  const onFocus = useLatestCallback(() => {
    if (wasSeen.current) run();
    wasSeen.current = true;
  });
  useFocusEffect(onFocus);
}
