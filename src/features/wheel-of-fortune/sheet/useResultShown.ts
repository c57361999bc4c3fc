import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useWheel } from '../useWheel';

/** Returns a layout handler: a layout with a height proves that the result is visible. */
export function useResultShown(spinId: string) {
  const isConfirmed = useRef(false);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    if (isConfirmed.current || nativeEvent.layout.height <= 0) return;
    isConfirmed.current = true;
    void useWheel.getState().confirmResultShown(spinId);
  };
}
