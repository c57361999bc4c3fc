import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useWheel } from '../useWheel';

/** A layout handler: the first one that has a height proves that the player sees the result. */
export function useResultShown(spinId: string) {
  const isConfirmed = useRef(false);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    if (isConfirmed.current || nativeEvent.layout.height <= 0) return;
    isConfirmed.current = true;
    void useWheel.getState().confirmResultShown(spinId);
  };
}
