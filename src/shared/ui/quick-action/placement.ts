import type { EdgeInsets } from 'react-native-safe-area-context';

export const BUTTON_SIZE = 44;
export const MENU_GAP = 6;
const EDGE = 8;

type Bounds = {
  start: number;
  highest: number;
  lowest: number;
  /** The lowest position of the menu's end. */
  bottom: number;
};

/** The allowed positions of the button's top on a screen. */
export function boundsOf(
  height: number,
  insets: Pick<EdgeInsets, 'top' | 'bottom'>,
  topOffset: number,
): Bounds {
  const bottom = height - insets.bottom - EDGE;
  return {
    start: insets.top + 60 + topOffset,
    highest: insets.top + EDGE + topOffset,
    lowest: bottom - BUTTON_SIZE,
    bottom,
  };
}

export function clampButton(position: number, { highest, lowest }: Bounds): number {
  'worklet';
  return Math.min(lowest, Math.max(highest, position));
}

/** Below the button, or above it where there is no room. If the menu fits neither, its end stays on screen. */
export function menuTop(button: number, menuHeight: number, { highest, bottom }: Bounds): number {
  'worklet';
  const below = button + BUTTON_SIZE + MENU_GAP;
  const isTooLow = menuHeight > 0 && below + menuHeight > bottom;
  const top = isTooLow ? button - MENU_GAP - menuHeight : below;
  return Math.min(Math.max(top, highest), bottom - menuHeight);
}
