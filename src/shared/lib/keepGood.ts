/** The usable entries of a list that the server or the device gave; what is no list has none. */
export function keepGood<T>(
  list: readonly (T | null | undefined)[] | null | undefined,
  isGood: (entry: T) => boolean = () => true,
): T[] {
  if (!Array.isArray(list)) return [];
  return list.filter((entry) => entry !== null && entry !== undefined && isGood(entry));
}

/** An object with the text by which lists tell it from others. */
export const hasId = (entry: { id?: unknown }): boolean => typeof entry.id === 'string' && entry.id !== '';
