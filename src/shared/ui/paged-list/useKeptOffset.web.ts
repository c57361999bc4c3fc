import { NavigationContext } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useContext, useEffect } from 'react';

const PATIENCE_FRAMES = 30;

/** A covered screen has no size in the browser, and its list starts over. It goes back to its place with the screen. */
export function useKeptOffset<Item>(list: RefObject<FlashListRef<Item> | null>): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let offset = 0;
    let frame = 0;
    const goBack = (framesLeft: number) => {
      const place = list.current?.getAbsoluteLastScrollOffset() ?? offset;
      // Its rows take a few frames to have their heights again.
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
