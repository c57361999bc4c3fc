import type { StoreApi } from 'zustand';

/** Each store that the application has made in this test file; `setup.js` adds them. */
export const stores = new Set<StoreApi<object>>();

/** Resets the stores as at a fresh start of the application. */
export function resetStores(): void {
  for (const store of stores) store.setState(store.getInitialState(), true);
}
