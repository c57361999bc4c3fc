import { type RefObject, useEffect, useRef } from 'react';
import type { Text, View } from 'react-native';

/** Texts and boxes are not focusable by default. */
function focus(element: HTMLElement) {
  element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

export function focusOn(text: Text): void {
  // A field of the new step may have the focus already.
  if (!document.activeElement?.matches('input, textarea')) focus(text as unknown as HTMLElement);
}

/** The pressed button is hidden, and its focus lost. A page that has just been opened had none. */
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
    // An item without a link: the arrow keys continue from the row.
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
