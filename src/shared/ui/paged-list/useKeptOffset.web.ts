import { NavigationContext } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useContext, useEffect } from 'react';

const PATIENCE_FRAMES = 30;

/** In a browser a covered screen has no size, and its list loses its scroll position. This restores it. */
export function useKeptOffset<Item>(list: RefObject<FlashListRef<Item> | null>): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let offset = 0;
    let frame = 0;
    const goBack = (framesLeft: number) => {
      const place = list.current?.getAbsoluteLastScrollOffset() ?? offset;
      // The rows need a few frames to get their heights again.
      if (framesLeft === 0 || (framesLeft < PATIENCE_FRAMES && Math.abs(place - offset) < 1)) return;
      list.current?.scrollToOffset({ offset, animated: false });
      frame = requestAnimationFrame(() => goBack(framesLeft - 1));
    };
    const stopListening = [
      navigation?.addListener('blur', () => {
        cancelAnimationFrame(frame);
        offset = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      }),
      navigation?.addListener('focus', () => {
        if (offset > 0) goBack(PATIENCE_FRAMES);
      }),
    ];
    return () => {
      cancelAnimationFrame(frame);
      for (const stop of stopListening) stop?.();
    };
  }, [list, navigation]);
}
