import { create } from 'zustand';

/**
 * The toast on screen, at most one. Any code can show a toast; the host that was mounted last renders it, so that it
 * appears above an open dialog.
 */
export const TOAST_DURATION = 3000;

export type ToastKind = 'error' | 'success' | 'warn';

export type Toast = { id: number; kind: ToastKind; text: string };

type ToastState = {
  toast: Toast | undefined;
  /** Time left when the countdown last started or stopped. */
  left: number;
  /** Wall clock of that moment; none while the toast is held. */
  since: number | undefined;
  hosts: readonly symbol[];
};

export const useToastStore = create<ToastState>(() => ({
  toast: undefined,
  left: 0,
  since: undefined,
  hosts: [],
}));

const { getState, setState } = useToastStore;

let lastId = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

function run(left: number): Pick<ToastState, 'left' | 'since'> {
  clearTimeout(timer);
  timer = setTimeout(hideToast, left);
  return { left, since: Date.now() };
}

export function timeLeft({ left, since }: Pick<ToastState, 'left' | 'since'>): number {
  return since === undefined ? left : Math.max(0, left - (Date.now() - since));
}

/** Replaces the toast on screen. Dropped when no host is mounted yet. */
export function showToast(kind: ToastKind, text: string): void {
  if (getState().hosts.length === 0) return;
  lastId += 1;
  setState({ toast: { id: lastId, kind, text }, ...run(TOAST_DURATION) });
}

export function hideToast(): void {
  clearTimeout(timer);
  setState({ toast: undefined, left: 0, since: undefined });
}

/** A finger rests on the toast: it stays until `releaseToast`, then for the remaining time. */
export function holdToast(): void {
  clearTimeout(timer);
  setState((state) => ({ left: timeLeft(state), since: undefined }));
}

export function releaseToast(): void {
  const { toast, left, since } = getState();
  if (toast && since === undefined) setState(run(left));
}

/** Adds a host that can render toasts; returns the function that removes it. */
export function addToastHost(host: symbol): () => void {
  setState(({ hosts }) => ({ hosts: [...hosts, host] }));
  return () => setState(({ hosts }) => ({ hosts: hosts.filter((other) => other !== host) }));
}
