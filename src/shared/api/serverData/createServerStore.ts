import { create } from 'zustand';
import { onAskAgain } from '@/shared/lib/askAgain';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { followSession } from '@/shared/session';
import { createServerEntry, type Entry, emptyEntry, type ServerDataOptions } from './serverEntry';

export type ServerStoreState<Data, Answer> = Entry<Data> & {
  /** Shows the stored copy at once and refreshes it when it is old. Never fails. */
  loadWithCache(): Promise<void>;
  /** Loads from the server; what is shown stays until the answer has arrived. Never fails. */
  refetch(): Promise<void>;
  /** Shows the stored copy without a request; false when a refresh is due. */
  showCopy(): boolean;
  /** `refetch` for data that arrives as a part of a larger request. */
  loadFrom(larger: () => Promise<Answer | null | undefined>): Promise<void>;
};

/**
 * A store for server data that survives a restart. It handles late answers, changes of player, old or damaged copies,
 * and failed requests; see the README of shared/api.
 */
export function createServerStore<Data extends object, Answer>(options: ServerDataOptions<Data, Answer, []>) {
  const useStore = create<ServerStoreState<Data, Answer>>()((set, get) => {
    const { loadWithCache, refetch, showCopy, loadFrom, forget, renew, askAgain } = createServerEntry(
      options,
      {
        get,
        set: (change) => set(change as Partial<ServerStoreState<Data, Answer>>),
      },
    );
    followSession({ onSignedIn: renew, onEnded: forget });
    onAskAgain(askAgain);
    return { ...emptyEntry(options.empty), loadWithCache, refetch, showCopy, loadFrom };
  });
  return Object.assign(useStore, {
    isFresh: (timestamp: number | undefined) => isCacheValid(timestamp, options.lifetime),
  });
}
