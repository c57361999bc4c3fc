import { useRef } from 'react';
import { AccessibilityInfo, type Text, type View } from 'react-native';

/** Screen readers go on from here. */
export const focusOn = (text: Text): void => AccessibilityInfo.sendAccessibilityEvent(text, 'focus');

/**
 * References for a dialog inside a screen and for what it covers. In a browser it takes the focus and gives it back;
 * on phones `aria-hidden` on what is covered does.
 */
export const useDialogFocus = (_isOpen: boolean) => ({
  dialog: useRef<View>(null),
  covered: useRef<View>(null),
});
