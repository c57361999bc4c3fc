import { type RefObject, useEffect, useRef } from 'react';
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

/** The button that led here is hidden, and takes the focus with it. A page that has just been opened has none. */
export function focusOnNewScreen(title: Text): void {
  const opener = document.activeElement;
  if (opener !== document.body && opener?.getClientRects().length === 0) focusOn(title);
}

export const canTypeAtOnce = true;

type Row = { next(): void; prev(): void };

export function useRowKeys(current: number, row: RefObject<Row | null>) {
  const box = useRef<View>(null);
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const onKeyDown = ({ key }: KeyboardEvent) => {
      if (key === 'ArrowRight') row.current?.next();
      if (key === 'ArrowLeft') row.current?.prev();
    };
    element.addEventListener('keydown', onKeyDown);
    return () => element.removeEventListener('keydown', onKeyDown);
  }, [row]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the item that was current has gone
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    if (!element.contains(document.activeElement)) return;
    const item = element.querySelector<HTMLElement>('[tabindex="0"]');
    if (item) item.focus({ preventScroll: true });
    // An item that leads nowhere: the arrow keys go on from the row.
    else focus(element);
  }, [current]);
  return box;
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
