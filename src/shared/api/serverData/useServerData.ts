import { useEffect } from 'react';
import { useStore } from 'zustand';
import type { createServerStore } from './createServerStore';

type ServerStore<Data extends object, Answer> = ReturnType<typeof createServerStore<Data, Answer>>;

/**
 * The store's data for a component, loaded when the component needs it. Pass the store under a name that is no
 * hook's: the React compiler skips components that pass hooks around.
 */
export function useServerData<Data extends object, Answer>(store: ServerStore<Data, Answer>) {
  // The age depends on the time of the render, which the compiler would memoise.
  'use no memo';
  const state = useStore(store);
  const { initialized, timestamp, loading, error, loadWithCache } = state;
  const isValid = store.isFresh(timestamp);
  const needsLoad = !error && !loading && !(initialized && isValid);
  useEffect(() => {
    if (needsLoad) void loadWithCache();
  }, [needsLoad, loadWithCache]);
  const hasData = Object.values(state).some((value) => Array.isArray(value) && value.length > 0);
  return { ...state, hasData, isValid };
}
