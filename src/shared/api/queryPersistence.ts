/**
 * Keeps the results of queries in the device's store, so that a screen shows them at the next start without a
 * request. While a stored result is valid, writing it anew does not make it younger.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useEffect } from 'react';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { storage } from '@/shared/platform/storage';
import { apolloClient } from './apolloClient';

type Entry = { data: unknown; timestamp: number; ttl?: number };

/** Fails for a text that holds no entry. */
function parseEntry(text: string): Entry {
  const entry = JSON.parse(text);
  if (typeof entry?.data !== 'object' || entry.data === null) throw new TypeError('No stored query result');
  return entry;
}

/** Puts a stored result back into the client's cache and gives it; null when there is none that is valid. */
export function hydrateQuery<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables,
  storageKey: string,
  ttl: number,
): TData | null {
  const text = storage.getString(storageKey);
  if (!text) return null;
  try {
    const entry = parseEntry(text);
    if (!isCacheValid(entry.timestamp, ttl)) return null;
    // The key belongs to the query: what was stored under it is its result.
    const data = entry.data as TData;
    apolloClient.writeQuery<unknown, OperationVariables>({ query, variables, data });
    return data;
  } catch {
    storage.remove(storageKey);
    return null;
  }
}

function readValidEntry(storageKey: string, ttl: number): Entry | undefined {
  try {
    const entry = parseEntry(storage.getString(storageKey) ?? '');
    return isCacheValid(entry.timestamp, ttl) ? entry : undefined;
  } catch {
    return undefined;
  }
}

/** Stores a result; `bump` begins a new period of validity. */
export function persistQuery(
  data: object | null | undefined,
  storageKey: string,
  ttl: number,
  bump = false,
): void {
  if (!data) return;
  const stored = bump ? undefined : readValidEntry(storageKey, ttl);
  if (stored && JSON.stringify(stored.data) === JSON.stringify(data)) return;
  const entry: Entry = { data, timestamp: stored?.timestamp ?? Date.now(), ttl };
  storage.set(storageKey, JSON.stringify(entry));
}

export function usePersistQuery(storageKey: string, data: object | null | undefined, ttl: number): void {
  useEffect(() => {
    if (storageKey) persistQuery(data, storageKey, ttl);
  }, [storageKey, data, ttl]);
}

const keysWithPrefix = (prefix: string) => storage.getAllKeys().filter((key) => key.startsWith(prefix));

export function purgeKeysByPrefix(prefix: string, keysToKeep: ReadonlySet<string>): void {
  for (const key of keysWithPrefix(prefix)) {
    if (!keysToKeep.has(key)) storage.remove(key);
  }
}

/** Deletes what has expired by its writer's time to live, and what cannot be read. */
export function purgeExpiredByPrefix(prefix: string): void {
  for (const key of keysWithPrefix(prefix)) {
    const text = storage.getString(key);
    if (!text) continue;
    try {
      const { timestamp, ttl } = parseEntry(text);
      if (isCacheValid(timestamp, ttl)) continue;
    } catch {
      // Damaged: delete it as well.
    }
    storage.remove(key);
  }
}
