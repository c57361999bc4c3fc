import { create } from 'zustand';
import { onAskAgain } from '@/shared/lib/askAgain';
import { lookUp } from '@/shared/lib/lookUp';
import { followSession } from '@/shared/session';
import type { Fetch } from './fetchFresh';
import { createServerEntry, type Entry, emptyEntry, type ServerDataOptions } from './serverEntry';

type Entries<Name extends string, Data> = Record<Name, Readonly<Record<string, Entry<Data>>>>;

type KeyedActions<Args extends unknown[]> = {
  /** Shows the stored copy at once and refreshes it when it is old. Never fails. */
  loadWithCache(key: string, ...args: Args): Promise<void>;
  /** Loads from the server; what is shown stays until the answer has arrived. Never fails. */
  refetch(key: string, ...args: Args): Promise<void>;
};

type KeyedOptions<Name extends string, Data, Answer, Args extends unknown[]> = Omit<
  ServerDataOptions<Data, Answer, Args>,
  'keys' | 'request'
> & {
  /** The store's field that holds the entries. */
  field: Name;
  keysOf(key: string): ServerDataOptions<Data, Answer, Args>['keys'];
  request(fetch: Fetch, key: string, ...args: Args): Promise<Answer | null | undefined>;
};

/**
 * `createServerStore` for data that exists once per key, such as a category's slug. A write replaces one entry only,
 * so readers of the others don't re-render. The empty key has no data.
 */
export function createKeyedServerStore<
  Name extends string,
  Data extends object,
  Answer,
  Args extends unknown[] = [],
>({ field, keysOf, request, ...options }: KeyedOptions<Name, Data, Answer, Args>) {
  type State = Entries<Name, Data> & KeyedActions<Args>;
  type Loader = ReturnType<typeof createServerEntry<Data, Answer, Args>>;
  const loaders = new Map<string, Loader>();

  const useStore = create<State>()((set, get) => {
    const loaderOf = (key: string): Loader => {
      const known = loaders.get(key);
      if (known) return known;
      const read = () => lookUp(get()[field], key) ?? emptyEntry(options.empty);
      const loader = createServerEntry<Data, Answer, Args>(
        { ...options, keys: keysOf(key), request: (fetch, ...args) => request(fetch, key, ...args) },
        {
          get: read,
          set: (change) =>
            set({ [field]: { ...get()[field], [key]: { ...read(), ...change } } } as Partial<State>),
        },
      );
      loaders.set(key, loader);
      return loader;
    };
    const tellAll = (what: 'forget' | 'renew' | 'askAgain') => () => {
      for (const loader of loaders.values()) loader[what]();
    };
    followSession({ onSignedIn: tellAll('renew'), onEnded: tellAll('forget') });
    onAskAgain(tellAll('askAgain'));
    return {
      [field]: {},
      loadWithCache: async (key, ...args) => (key ? loaderOf(key).loadWithCache(...args) : undefined),
      refetch: async (key, ...args) => (key ? loaderOf(key).refetch(...args) : undefined),
    } as State;
  });
  return useStore;
}
