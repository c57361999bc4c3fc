/**
 * Looks up a text from outside, such as a link's slug or a server's key. Plain indexing would also find properties of
 * every object, for instance "constructor".
 */
export const lookUp = <Value>(
  table: Readonly<Record<string, Value>>,
  name: string | null | undefined,
): Value | undefined => (name != null && Object.hasOwn(table, name) ? table[name] : undefined);
