/**
 * What a table holds for a text from outside: a link's slug, a server's key. Plain indexing would also find what every
 * object has, for instance for "constructor".
 */
export const lookUp = <Value>(
  table: Readonly<Record<string, Value>>,
  name: string | null | undefined,
): Value | undefined => (name != null && Object.hasOwn(table, name) ? table[name] : undefined);
