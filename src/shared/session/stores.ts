import { create, type StateCreator } from 'zustand';
import { followSession } from './followers';

/** A store for the player's data: it is reset when his session ends. */
export function createPlayerStore<State>(initializer: StateCreator<State>) {
  const useStore = create<State>()(initializer);
  followSession({ onEnded: () => useStore.setState(useStore.getInitialState(), true) });
  return useStore;
}

/** A store that does not depend on the player, or removes his data itself. */
export const createAppStore = <State>(initializer: StateCreator<State>) => create<State>()(initializer);
