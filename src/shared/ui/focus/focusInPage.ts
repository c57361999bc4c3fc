import { type RefObject, useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';

/** Screen readers go on from here. */
export const focusOn = (text: Text): void => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** Phones do it by themselves for the title of a screen that comes up. */
export const focusOnNewScreen = (_title: Text): void => {};

/** Whether a search begins in its field. Here the keyboard would cover what there is to choose from. */
export const canTypeAtOnce = false;

type Row = { next(): void; prev(): void };

/**
 * For a row of which only the current item can be pressed. In a browser the arrow keys lead from one to the next, and the
 * focus stays with the current one.
 */
export const useRowKeys = (_current: number, _row: RefObject<Row | null>) => useRef<View>(null);

/**
 * References for a dialog inside a screen and for what it covers. In a browser it takes the focus and gives it back;
 * on phones `aria-hidden` on what is covered does.
 */
export function useDialogFocus(_isOpen: boolean) {
  const dialog = useRef<View>(null);
  const covered = useRef<View>(null);
  return { dialog, covered };
}
