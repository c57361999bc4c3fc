import { useEffect, useRef } from 'react';
import type { Text, View } from 'react-native';

/** Neither texts nor boxes take the focus by themselves. */
function focus(element: HTMLElement) {
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

export function focusOn(text: Text): void {
  // A field of the new step may have taken it already.
  if (!document.activeElement?.matches('input, textarea')) focus(text as unknown as HTMLElement);
}

export function useDialogFocus(isOpen: boolean) {
  const dialog = useRef<View>(null);
  const covered = useRef<View>(null);
  useEffect(() => {
    if (!isOpen) return undefined;
    const opener = document.activeElement;
    const rest = covered.current as unknown as HTMLElement | null;
    rest?.toggleAttribute('inert', true);
    if (dialog.current) focus(dialog.current as unknown as HTMLElement);
    return () => {
      rest?.toggleAttribute('inert', false);
      if (opener instanceof HTMLElement) opener.focus();
    };
  }, [isOpen]);
  return { dialog, covered };
}
