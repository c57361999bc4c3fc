import { create } from 'zustand';
import { onAskAgain } from '@/shared/lib/askAgain';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { followSession } from '@/shared/session';
import { createServerEntry, type Entry, emptyEntry, type ServerDataOptions } from './serverEntry';

export type ServerStoreState<Data, Answer> = Entry<Data> & {
  /** Shows the copy of the last time at once and asks the server when that is old. Never fails. */
  loadWithCache(): Promise<void>;
  /** Asks the server now; what is shown stays until the answer is there. Never fails. */
  refetch(): Promise<void>;
  /** Shows the copy of the last time, without asking the server; false when that should be asked. */
  showCopy(): boolean;
  /** The same as `refetch` for data that comes as a part of somebody else's request. */
  loadFrom(larger: () => Promise<Answer | null | undefined>): Promise<void>;
};

/**
 * A store for one piece of server data that survives a restart. Late answers, the change of players, copies that are
 * old or damaged and requests that failed are its business; see the README of shared/api.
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
