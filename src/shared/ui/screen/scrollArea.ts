import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

type ScrollArea = {
  /** The visible part of what scrolls. */
  readonly frame: RefObject<View | null>;
  /** Keeps so much room between the focused field and the keyboard; 0 for no more than usual. */
  readonly keepRoomBelow: (height: number) => void;
};

/** Tells a hint beside a field where there is room for it. */
export const ScrollAreaContext = createContext<ScrollArea>({
  frame: { current: null },
  keepRoomBelow: () => {},
});
