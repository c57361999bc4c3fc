/** The usable entries of a list from the server or the device; empty when it is no list. */
export function keepGood<T>(
  list: readonly (T | null | undefined)[] | null | undefined,
  isGood: (entry: T) => boolean = () => true,
): T[] {
  if (!Array.isArray(list)) return [];
  return list.filter((entry) => entry !== null && entry !== undefined && isGood(entry));
}

/** The same for an answer that may lack the list: undefined then, so that it differs from an empty one. */
export const readList = <T>(...[list, isGood]: Parameters<typeof keepGood<T>>): T[] | undefined =>
  Array.isArray(list) ? keepGood(list, isGood) : undefined;

/** An object with a string id, which identifies it in lists. */
export const hasId = (entry: { id?: unknown }): boolean => typeof entry.id === 'string' && entry.id !== '';

/** An object in which each of these fields is a string or missing, so that it can be rendered. */
export const hasTexts = (entry: unknown, names: readonly string[]): boolean => {
  if (typeof entry !== 'object' || entry === null) return false;
  const fields = entry as Readonly<Record<string, unknown>>;
  return names.every((name) => fields[name] == null || typeof fields[name] === 'string');
};
