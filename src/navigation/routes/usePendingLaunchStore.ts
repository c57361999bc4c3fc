import { create } from 'zustand';
import type { RouteModel } from './routeParams';

type Pending = {
  pendingGame: RouteModel<'game'> | null;
  pendingExchange: boolean;
  pendingAppLink: string | null;
  pendingWheel: boolean;
};

type PendingLaunch = Pending & {
  setPendingGame(game: RouteModel<'game'>): void;
  setPendingExchange(): void;
  setPendingAppLink(link: string): void;
  setPendingWheel(): void;
  clearPendingLaunch(): void;
  consumePendingGame(): Pending['pendingGame'];
  consumePendingExchange(): boolean;
  consumePendingAppLink(): string | null;
  consumePendingWheel(): boolean;
};

const nothing: Pending = {
  pendingGame: null,
  pendingExchange: false,
  pendingAppLink: null,
  pendingWheel: false,
};

/**
 * What a signed-out player wanted to open. Whoever sets it opens the sign-in next; the sign-in consumes it, and
 * leaving the sign-in without an account clears it.
 */
export const usePendingLaunchStore = create<PendingLaunch>()((set, get) => {
  const take = <Key extends keyof Pending>(key: Key): Pending[Key] => {
    const value = get()[key];
    if (value) set({ [key]: nothing[key] });
    return value;
  };
  return {
    ...nothing,
    setPendingGame: (pendingGame) => set({ ...nothing, pendingGame }),
    setPendingExchange: () => set({ ...nothing, pendingExchange: true }),
    setPendingAppLink: (pendingAppLink) => set({ ...nothing, pendingAppLink }),
    setPendingWheel: () => set({ ...nothing, pendingWheel: true }),
    clearPendingLaunch: () => set(nothing),
    consumePendingGame: () => take('pendingGame'),
    consumePendingExchange: () => take('pendingExchange'),
    consumePendingAppLink: () => take('pendingAppLink'),
    consumePendingWheel: () => take('pendingWheel'),
  };
});
