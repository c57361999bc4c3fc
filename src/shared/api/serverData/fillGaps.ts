import { findEntry, isObject } from '../links/acceptGaps';

/** What a new answer lacks, from the data before it. */
export function fillGaps<Data>(data: Data, held: unknown): Data;
export function fillGaps(data: unknown, held: unknown): unknown {
  if (data === null || data === undefined) return held ?? data;
  if (Array.isArray(data)) return data.map((entry) => fillGaps(entry, findEntry(held, entry)));
  if (!isObject(data) || !isObject(held) || held.id !== data.id) return data;
  return Object.fromEntries(
    Object.entries(data).map(([field, value]) => [field, fillGaps(value, held[field])]),
  );
}
