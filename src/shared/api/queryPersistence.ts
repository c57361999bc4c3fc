/**
 * Stores the answers of queries on the device, so that a screen shows them at the next start before the server has
 * answered. An answer of any age is shown; its age only decides whether it is refreshed in the background.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { StoredKey } from '@/shared/config/storedKeys';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { storage } from '@/shared/platform/storage';
import { apolloClient } from './apolloClient';
import { endFirstAnswers, findFirstAnswer, isStarting, keepAnswer } from './firstAnswers';
import { hasGaps } from './links/noteGaps';

/** A query whose answer is stored. */
export type StoredQuery<TData = unknown, TVariables extends OperationVariables = OperationVariables> = {
  query: TypedDocumentNode<TData, TVariables>;
  variables: TVariables;
  storageKey: StoredKey;
  /** How long the answer is used without refreshing it. */
  ttl: number;
};

type Entry = {
  data: unknown;
  timestamp: number;
  ttl?: number;
  variables?: OperationVariables;
  /** Which fields the query asked for. */
  shape?: string;
};

/** Code generation lists the fields of each document, including those of its fragments. */
const shapeOf = (query: unknown) => (query as { shape?: string }).shape;

/** Throws for a text that is no entry. */
function parseEntry(text: string): Entry {
  const entry = JSON.parse(text);
  if (typeof entry?.data !== 'object' || entry.data === null) throw new TypeError('No stored query result');
  return entry;
}

/** The stored entry, if it was stored for exactly these variables. */
function readEntry({ storageKey, variables }: Pick<StoredQuery, 'storageKey' | 'variables'>) {
  const text = storage.getString(storageKey);
  if (!text) return undefined;
  try {
    const entry = parseEntry(text);
    // Earlier versions did not store the variables.
    return !entry.variables || JSON.stringify(entry.variables) === JSON.stringify(variables)
      ? entry
      : undefined;
  } catch {
    storage.remove(storageKey);
    return undefined;
  }
}

/** Makes a stored answer available, unless there is a newer one already. Returns what is available. */
export function hydrateQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
): TData | null {
  const { query, variables, storageKey } = stored;
  // The key belongs to the query: what was stored under it is its result.
  const held = isStarting()
    ? findFirstAnswer(query, variables)
    : apolloClient.readQuery<unknown, OperationVariables>({ query, variables });
  if (held) return held as TData;
  const entry = readEntry(stored);
  if (!entry) return null;
  const { data, shape } = entry;
  try {
    // An earlier version may have asked for fewer fields: the cache finds out what is missing.
    if (shape === shapeOf(query)) keepAnswer({ query, variables, data });
    else apolloClient.writeQuery<unknown, OperationVariables>({ query, variables, data });
    return data as TData;
  } catch {
    storage.remove(storageKey);
    return null;
  }
}

/** Whether the stored answer is new enough to be used without a refresh, and not from before `since`. */
export function isStoredQueryValid(stored: Omit<StoredQuery, 'query'>, since = 0): boolean {
  const entry = readEntry(stored);
  return !!entry?.variables && entry.timestamp >= since && isCacheValid(entry.timestamp, stored.ttl);
}

/**
 * Stores the answer that is in the cache. It keeps its first time, because its data may have changed without a
 * request; `bump` says that there was one. An answer with gaps counts as old.
 */
export function persistQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
  bump = false,
): TData | null {
  endFirstAnswers();
  const { query, variables, storageKey, ttl } = stored;
  const data = apolloClient.readQuery<unknown, OperationVariables>({ query, variables }) as TData | null;
  if (!data) return null;
  const entry = bump ? undefined : readEntry(stored);
  const shape = shapeOf(query);
  if (entry && entry.shape === shape && JSON.stringify(entry.data) === JSON.stringify(data)) return data;
  const timestamp = hasGaps(query, variables) ? 0 : (entry?.timestamp ?? Date.now());
  storage.set(storageKey, JSON.stringify({ data, timestamp, ttl, variables, shape } satisfies Entry));
  return data;
}

/** Sends the query before a screen renders. `persistQuery` stores the answer later. Rejects like any request. */
export async function preloadQuery<TData, TVariables extends OperationVariables>({
  query,
  variables,
}: StoredQuery<TData, TVariables>): Promise<void> {
  const { data } = await apolloClient.query<unknown, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'no-cache',
    context: { isForFirstScreen: true },
  });
  keepAnswer({ query, variables, data });
}

/** Sends the query and stores its answer; components that show the old one update. Rejects like any request. */
export async function refreshQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
): Promise<void> {
  endFirstAnswers();
  const { query, variables } = stored;
  await apolloClient.query<unknown, OperationVariables>({ query, variables, fetchPolicy: 'network-only' });
  persistQuery(stored, true);
}

export function purgeKeysByPrefix(prefix: string, keysToKeep: ReadonlySet<string>): void {
  for (const key of storage.getAllKeys()) {
    if (key.startsWith(prefix) && !keysToKeep.has(key)) storage.remove(key);
  }
}
