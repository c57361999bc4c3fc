/**
 * Keeps the answers of queries in the device's store, so that a screen shows them at the next start before the server
 * is asked. However old, an answer is shown; its age only decides whether the server is asked behind it.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { StoredKey } from '@/shared/config/storedKeys';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { storage } from '@/shared/platform/storage';
import { apolloClient } from './apolloClient';

/** A query whose answer is kept. */
export type StoredQuery<TData = unknown, TVariables extends OperationVariables = OperationVariables> = {
  query: TypedDocumentNode<TData, TVariables>;
  variables: TVariables;
  storageKey: StoredKey;
  /** How long the answer serves without asking the server again. */
  ttl: number;
};

type Entry = { data: unknown; timestamp: number; ttl?: number; variables?: OperationVariables };

/** Fails for a text that holds no entry. */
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
    // Earlier versions did not note the variables.
    return !entry.variables || JSON.stringify(entry.variables) === JSON.stringify(variables)
      ? entry
      : undefined;
  } catch {
    storage.remove(storageKey);
    return undefined;
  }
}

/** Puts a stored answer into the client's cache, unless that has one already, which is newer. Gives what is there. */
export function hydrateQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
): TData | null {
  const { query, variables, storageKey } = stored;
  // The key belongs to the query: what was stored under it is its result.
  const held = apolloClient.readQuery<unknown, OperationVariables>({ query, variables }) as TData | null;
  if (held) return held;
  const entry = readEntry(stored);
  if (!entry) return null;
  try {
    apolloClient.writeQuery<unknown, OperationVariables>({ query, variables, data: entry.data });
    return entry.data as TData;
  } catch {
    storage.remove(storageKey);
    return null;
  }
}

/** Whether the stored answer is young enough to do without the server, and not from before `since`. */
export function isStoredQueryValid(stored: Omit<StoredQuery, 'query'>, since = 0): boolean {
  const entry = readEntry(stored);
  return !!entry?.variables && entry.timestamp >= since && isCacheValid(entry.timestamp, stored.ttl);
}

/**
 * Stores what the client's cache holds. An answer keeps its first time, since its data may have changed without the
 * server being asked; `bump` says that it was.
 */
export function persistQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
  bump = false,
): TData | null {
  const { query, variables, storageKey, ttl } = stored;
  const data = apolloClient.readQuery<unknown, OperationVariables>({ query, variables }) as TData | null;
  if (!data) return null;
  const entry = bump ? undefined : readEntry(stored);
  if (entry && JSON.stringify(entry.data) === JSON.stringify(data)) return data;
  const timestamp = entry?.timestamp ?? Date.now();
  storage.set(storageKey, JSON.stringify({ data, timestamp, ttl, variables } satisfies Entry));
  return data;
}

/** Asks the server before a screen is drawn, which stores the answer when it has the time. Fails like any request. */
export async function preloadQuery<TData, TVariables extends OperationVariables>({
  query,
  variables,
}: StoredQuery<TData, TVariables>): Promise<void> {
  await apolloClient.query<unknown, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    context: { isForFirstScreen: true },
  });
}

/** Asks the server and stores its answer; whoever shows the old one gets the new one. Fails like any request. */
export async function refreshQuery<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables>,
): Promise<void> {
  const { query, variables } = stored;
  await apolloClient.query<unknown, OperationVariables>({ query, variables, fetchPolicy: 'network-only' });
  persistQuery(stored, true);
}

const keysWithPrefix = (prefix: string) => storage.getAllKeys().filter((key) => key.startsWith(prefix));

export function purgeKeysByPrefix(prefix: string, keysToKeep: ReadonlySet<string>): void {
  for (const key of keysWithPrefix(prefix)) {
    if (!keysToKeep.has(key)) storage.remove(key);
  }
}
