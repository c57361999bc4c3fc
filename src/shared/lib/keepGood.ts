/** The usable entries of a list that the server or the device gave; what is no list has none. */
export function keepGood<T>(
  list: readonly (T | null | undefined)[] | null | undefined,
  isGood: (entry: T) => boolean = () => true,
): T[] {
  if (!Array.isArray(list)) return [];
  return list.filter((entry) => entry !== null && entry !== undefined && isGood(entry));
}

/** The same for an answer that may lack the list: undefined then, which says nothing about its entries. */
export const readList = <T>(...[list, isGood]: Parameters<typeof keepGood<T>>): T[] | undefined =>
  Array.isArray(list) ? keepGood(list, isGood) : undefined;

/** An object with the text by which lists tell it from others. */
export const hasId = (entry: { id?: unknown }): boolean => typeof entry.id === 'string' && entry.id !== '';

/** An object in which each of these fields is a text or missing: it can be drawn. */
export const hasTexts = (entry: unknown, names: readonly string[]): boolean => {
  if (typeof entry !== 'object' || entry === null) return false;
  const fields = entry as Readonly<Record<string, unknown>>;
  return names.every((name) => fields[name] == null || typeof fields[name] === 'string');
};
