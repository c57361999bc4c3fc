import { type RefObject, useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';

/** Moves the screen reader's focus here. */
export const focusOn = (text: Text): void => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/** Phones focus the title of a new screen by themselves. */
export const focusOnNewScreen = (_title: Text): void => {};

/** Whether a search field is focused when it opens. On phones the keyboard would cover the list. */
export const canTypeAtOnce = false;

type Row = { next(): void; prev(): void };

/**
 * For a row of which only the current item can be pressed. In a browser the arrow keys move to the next item, and the
 * focus stays on the current one.
 */
export const useRowKeys = (_current: number, _row: RefObject<Row | null>) => useRef<View>(null);

/**
 * References for a dialog inside a screen and for what it covers. In a browser this moves the focus into the dialog
 * and back; on phones `aria-hidden` on what is covered is enough.
 */
export function useDialogFocus(_isOpen: boolean) {
  const dialog = useRef<View>(null);
  const covered = useRef<View>(null);
  return { dialog, covered };
}
