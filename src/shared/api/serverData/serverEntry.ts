import type { StoredKey } from '@/shared/config/storedKeys';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { errorReporting } from '@/shared/platform/errorReporting';
import { isPlayerKey, rememberPlayer } from '@/shared/session';
import { isSessionExpiredError } from '../authErrors';
import { getGraphQLErrors } from '../failures';
import { hasGaps } from '../links/noteGaps';
import { type Fetch, fetchFresh } from './fetchFresh';
import { fillGaps } from './fillGaps';
import { createStoredCopy } from './storedCopy';

export type LoadState = {
  loading: boolean;
  /** The last load failed. It is retried automatically, see `askAgain`. */
  error: boolean;
  /** When the server sent the present data. */
  timestamp: number | undefined;
  /** True once a load has begun, successful or not. */
  initialized: boolean;
};

export type Entry<Data> = Data & LoadState;

export type ServerDataOptions<Data, Answer, Args extends unknown[]> = {
  /** For the log. */
  name: string;
  /**
   * Where the copy and its time are stored. With a key of the player's, the data is deleted when his session ends.
   */
  keys: { data: StoredKey; time: StoredKey };
  /** How long an answer counts as new. Without it every load refreshes the data in the background. */
  lifetime?: number;
  empty: Data;
  /**
   * Returns the object that contains the data. An answer without it is a failed load. `fetch` is `fetchFresh`, and
   * notices when the answer has gaps.
   */
  request(fetch: Fetch, ...args: Args): Promise<Answer | null | undefined>;
  /**
   * Reads the usable data from an answer or a stored copy. For a part that the answer lacks return undefined: the
   * present one is kept. Throws for anything else.
   */
  read(answer: Answer): { [Part in keyof Data]: Data[Part] | undefined };
  /** What is stored, as input for `read`. By default the data itself. */
  write?(data: Data): unknown;
  /** Whether a request made during a running load can use its result. Default: always. */
  isServed?(data: Data, ...args: Args): boolean;
  /** Joins what a retry in the background has loaded with what is shown. Default: the new data replaces it. */
  keepShown?(data: Data, shown: Data): Data;
};

type Slot<Data> = { get(): Entry<Data>; set(change: Partial<Entry<Data>>): void };

export const emptyEntry = <Data>(empty: Data): Entry<Data> => ({
  ...empty,
  loading: false,
  error: false,
  timestamp: undefined,
  initialized: false,
});

/** One piece of server data in its slot of a store. No function here rejects. */
export function createServerEntry<Data extends object, Answer, Args extends unknown[]>(
  options: ServerDataOptions<Data, Answer, Args>,
  { get, set }: Slot<Data>,
) {
  const { name, keys, lifetime, empty, request, isServed = () => true, keepShown } = options;
  const read = (answer: Answer | null | undefined, held: Data): Data => {
    if (typeof answer !== 'object' || answer === null) throw new TypeError('The answer holds no such data');
    const parts = Object.entries(options.read(answer));
    return { ...held, ...Object.fromEntries(parts.filter(([, part]) => part !== undefined)) };
  };
  const copy = createStoredCopy({ ...options, read: (stored: Answer) => read(stored, empty) });
  const isPlayers = isPlayerKey(keys.data);
  let running: { done: Promise<void>; isWanted(): boolean } | undefined;
  let lastArgs: Args | undefined;

  // TypeScript can't infer that a part of the data and a part of the load's state make a part of both.
  const change = (data: Partial<Data>, state: Partial<LoadState>) =>
    set({ ...data, ...state } as Partial<Entry<Data>>);

  const heldData = () =>
    Object.fromEntries(Object.keys(empty).map((part) => [part, get()[part as keyof Data]])) as Data;

  /** A load in the background never sets `loading`. */
  const show = (data: Data, state: Partial<LoadState>) =>
    change(keepShown && !get().loading ? keepShown(data, heldData()) : data, { ...state, loading: false });

  /** Whether the present data is new enough to be used without a refresh. */
  function showCopy(): boolean {
    const stored = get().timestamp === undefined ? copy.read() : undefined;
    if (stored) change(stored.data, { timestamp: stored.timestamp });
    return isCacheValid(get().timestamp, lifetime);
  }

  async function take(
    args: Args,
    ask: (fetch: Fetch) => Promise<Answer | null | undefined>,
    isWanted: () => boolean,
  ): Promise<void> {
    let isWhole = true;
    const fetch: Fetch = async (query, ...variables) => {
      const data = await fetchFresh(query, ...variables);
      if (hasGaps(query, variables[0] ?? {})) isWhole = false;
      return data;
    };
    try {
      const given = await ask(fetch);
      if (!isWanted()) return;
      const data = read(given, heldData());
      if (!isWhole) {
        // Shown, stored as an old copy, and asked for again like a failed load.
        const filled = fillGaps(data, heldData());
        copy.write(filled, 0);
        show(filled, { error: true });
        return;
      }
      const timestamp = Date.now();
      copy.write(data, timestamp);
      show(data, { timestamp, error: false });
    } catch (failure) {
      if (!isWanted()) return;
      // The session has changed during the request. That is no failure: load again for the present player.
      if (isSessionExpiredError(failure)) return take(args, (again) => request(again, ...args), isWanted);
      change({}, { loading: false, error: true });
      console.error(`${name} cache error:`, failure);
      errorReporting.captureException(failure);
    }
  }

  const showLoading = () => change({}, { loading: true, initialized: true, error: false });

  /** A `quiet` load keeps showing an earlier failure until it has succeeded. */
  function load(args: Args, ask = (fetch: Fetch) => request(fetch, ...args), quiet = false): Promise<void> {
    if (running?.isWanted()) {
      if (!quiet && get().error) showLoading();
      return running.done.then(() => (isServed(get(), ...args) || get().error ? undefined : load(args)));
    }
    const isSamePlayer = isPlayers ? rememberPlayer() : () => true;
    const isWanted = () => running === mine && isSamePlayer();
    const mine: NonNullable<typeof running> = { isWanted, done: Promise.resolve() };
    running = mine;
    if (!quiet) showLoading();
    mine.done = take(args, ask, isWanted).finally(() => {
      if (running === mine) running = undefined;
    });
    return mine.done;
  }

  return {
    showCopy,

    /** Shows the stored copy at once, and refreshes it when it is old. */
    async loadWithCache(...args: Args): Promise<void> {
      lastArgs = args;
      if (showCopy()) change({}, { initialized: true, error: false });
      else await load(args);
    },

    /** Loads from the server in any case; the present data stays until the answer has arrived. */
    refetch(...args: Args): Promise<void> {
      lastArgs = args;
      showCopy();
      return load(args);
    },

    /** The same for data that arrives as a part of a larger request. A failure there may be about another part. */
    loadFrom(larger: () => Promise<Answer | null | undefined>, ...args: Args): Promise<void> {
      lastArgs = args;
      showCopy();
      return load(args, (fetch) =>
        larger().catch((failure) => {
          if (getGraphQLErrors(failure).length === 0) throw failure;
          return request(fetch, ...args);
        }),
      );
    },

    /** Called when a failure may have passed: loads again what failed or got lost. */
    askAgain(): void {
      const { initialized, loading, error, timestamp } = get();
      if (!lastArgs || !initialized || loading) return;
      if (error || timestamp === undefined) void load(lastArgs, undefined, error);
    },

    /** The session has ended: removes the player's data. */
    forget(): void {
      if (!isPlayers) return;
      running = undefined;
      change(empty, { loading: false, error: false, timestamp: undefined });
    },

    /** A player has signed in: the visitor's data may not be right for him. */
    renew(): void {
      if (isPlayers && lastArgs && get().initialized) void load(lastArgs);
    },
  };
}
