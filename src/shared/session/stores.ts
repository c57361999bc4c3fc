import { create, type StateCreator } from 'zustand';
import { followSession } from './followers';

/** A store of what the player does or has: it is as at the start again when his session ends. */
export function createPlayerStore<State>(initializer: StateCreator<State>) {
  const useStore = create<State>()(initializer);
  followSession({ onEnded: () => useStore.setState(useStore.getInitialState(), true) });
  return useStore;
}

/** A store that has nothing to do with who is playing, or forgets the player by itself. */
export const createAppStore = <State>(initializer: StateCreator<State>) => create<State>()(initializer);
