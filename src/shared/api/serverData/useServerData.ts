import { useEffect } from 'react';
import { useStore } from 'zustand';
import type { createServerStore } from './createServerStore';

type ServerStore<Data extends object, Answer> = ReturnType<typeof createServerStore<Data, Answer>>;

/** What the store holds, for a screen; loaded when the screen needs it. */
export function useServerData<Data extends object, Answer>(store: ServerStore<Data, Answer>) {
  // Time passes between two drawings: the age is judged anew with each.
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
