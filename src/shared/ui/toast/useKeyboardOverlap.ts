import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';

/** How far the keyboard covers a view from below, whether or not the system resizes the window. */
export function useKeyboardOverlap(view: RefObject<View | null>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    const measure = (keyboardTop: number) =>
      view.current?.measureInWindow((_x, y, _width, height) =>
        setOverlap(Math.max(0, y + height - keyboardTop)),
      );
    const shown = Keyboard.addListener('keyboardDidShow', (event: KeyboardEvent) =>
      measure(event.endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setOverlap(0));
    const open = Keyboard.metrics?.();
    if (open) measure(open.screenY);
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [view]);

  return overlap;
}
