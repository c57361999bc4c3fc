import type { StoredKey } from '@/shared/config/storedKeys';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { errorReporting } from '@/shared/platform/errorReporting';
import { isPlayerKey, rememberPlayer } from '@/shared/session';
import { isSessionExpiredError } from '../authErrors';
import { getGraphQLErrors } from '../failures';
import { createStoredCopy } from './storedCopy';

export type LoadState = {
  loading: boolean;
  /** The last load failed. It is asked again by itself; see `askAgain`. */
  error: boolean;
  /** When the server gave what is held. */
  timestamp: number | undefined;
  /** A load has begun, whatever came of it. */
  initialized: boolean;
};

export type Entry<Data> = Data & LoadState;

export type ServerDataOptions<Data, Answer, Args extends unknown[]> = {
  /** For the log. */
  name: string;
  /** Where the copy and its time are stored. A key of the player's makes the data his: it goes when he goes. */
  keys: { data: StoredKey; time: StoredKey };
  /** How long an answer counts as new. Without it every load asks the server, behind what is shown. */
  lifetime?: number;
  empty: Data;
  /** The object that holds the data. An answer without it is a failed load. */
  request(...args: Args): Promise<Answer | null | undefined>;
  /**
   * Takes what is usable out of an answer or a stored copy. A part that the answer lacks is undefined: what is held of
   * it stays. Throws for what is neither.
   */
  read(answer: Answer): { [Part in keyof Data]: Data[Part] | undefined };
  /** What is stored; `read` takes it back. Without it the data itself. */
  write?(data: Data): unknown;
  /** Whether a request made during a running load can use its result. Default: always. */
  isServed?(data: Data, ...args: Args): boolean;
};

type Slot<Data> = { get(): Entry<Data>; set(change: Partial<Entry<Data>>): void };

export const emptyEntry = <Data>(empty: Data): Entry<Data> => ({
  ...empty,
  loading: false,
  error: false,
  timestamp: undefined,
  initialized: false,
});

/** One piece of server data in its slot of a store. No function here fails. */
export function createServerEntry<Data extends object, Answer, Args extends unknown[]>(
  options: ServerDataOptions<Data, Answer, Args>,
  { get, set }: Slot<Data>,
) {
  const { name, keys, lifetime, empty, request, isServed = () => true } = options;
  const read = (answer: Answer | null | undefined, held: Data): Data => {
    if (typeof answer !== 'object' || answer === null) throw new TypeError('The answer holds no such data');
    const parts = Object.entries(options.read(answer));
    return { ...held, ...Object.fromEntries(parts.filter(([, part]) => part !== undefined)) };
  };
  const copy = createStoredCopy({ ...options, read: (stored: Answer) => read(stored, empty) });
  const isPlayers = isPlayerKey(keys.data);
  let running: { done: Promise<void>; isWanted(): boolean } | undefined;
  let lastArgs: Args | undefined;

  // The compiler cannot know that a part of the data and a part of the load's state make a part of both.
  const change = (data: Partial<Data>, state: Partial<LoadState>) =>
    set({ ...data, ...state } as Partial<Entry<Data>>);

  const heldData = () =>
    Object.fromEntries(Object.keys(empty).map((part) => [part, get()[part as keyof Data]])) as Data;

  /** Whether what is held now is young enough to do without the server. */
  function showCopy(): boolean {
    const stored = get().timestamp === undefined ? copy.read() : undefined;
    if (stored) change(stored.data, { timestamp: stored.timestamp });
    return isCacheValid(get().timestamp, lifetime);
  }

  async function take(
    args: Args,
    ask: () => Promise<Answer | null | undefined>,
    isWanted: () => boolean,
  ): Promise<void> {
    try {
      const given = await ask();
      if (!isWanted()) return;
      const data = read(given, heldData());
      const timestamp = Date.now();
      copy.write(data, timestamp);
      change(data, { timestamp, loading: false, error: false });
    } catch (failure) {
      if (!isWanted()) return;
      // The session has changed under the request. That is no fault: whoever plays now is asked for.
      if (isSessionExpiredError(failure)) return take(args, () => request(...args), isWanted);
      change({}, { loading: false, error: true });
      console.error(`${name} cache error:`, failure);
      errorReporting.captureException(failure);
    }
  }

  const showLoading = () => change({}, { loading: true, initialized: true, error: false });

  /** A `quiet` load leaves the failure that is shown in sight until it has succeeded. */
  function load(args: Args, ask = () => request(...args), quiet = false): Promise<void> {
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

    /** Shows what is stored at once, and asks the server when that is old. */
    async loadWithCache(...args: Args): Promise<void> {
      lastArgs = args;
      if (showCopy()) change({}, { initialized: true, error: false });
      else await load(args);
    },

    /** Asks the server, whatever is held; that stays until the answer is there. */
    refetch(...args: Args): Promise<void> {
      lastArgs = args;
      showCopy();
      return load(args);
    },

    /** The same with the data as a part of somebody else's request. What fails there may be another part. */
    loadFrom(larger: () => Promise<Answer | null | undefined>, ...args: Args): Promise<void> {
      lastArgs = args;
      showCopy();
      return load(args, () =>
        larger().catch((failure) => {
          if (getGraphQLErrors(failure).length === 0) throw failure;
          return request(...args);
        }),
      );
    },

    /** For when a failure may have passed: loads again what failed or got lost. */
    askAgain(): void {
      const { initialized, loading, error, timestamp } = get();
      if (!lastArgs || !initialized || loading) return;
      if (error || timestamp === undefined) void load(lastArgs, undefined, error);
    },

    /** The player has gone: with him what was his. */
    forget(): void {
      if (!isPlayers) return;
      running = undefined;
      change(empty, { loading: false, error: false, timestamp: undefined });
    },

    /** Somebody has signed in: what the visitor was shown may not be for him. */
    renew(): void {
      if (isPlayers && lastArgs && get().initialized) void load(lastArgs);
    },
  };
}
