export type Fields = Readonly<Record<string, unknown>>;
export type Path = readonly (string | number)[];
/** Whether an answer can do without a field, by its path without places in lists, and by the fields beside it. */
export type Rule = (name: string, beside: Fields) => boolean;

export const REFUSED = Symbol('refused');

export const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * The same entry in the list from before. Its id is not enough: it may only number the places, or an editor has replaced
 * what it stands for. So all texts and numbers of the new entry must be those from before.
 */
export function findEntry(list: unknown, entry: unknown): unknown {
  if (!Array.isArray(list) || !isObject(entry) || entry.id == null) return undefined;
  const told = Object.entries(entry).filter(([, value]) => value != null && typeof value !== 'object');
  return list.find((one) => told.every(([field, value]) => one?.[field] === value));
}

/**
 * The server could not fill the fields at these paths. Returns the value if it can do without them, else `REFUSED`.
 * What the answer from before has of them, `held`, is kept.
 */
export function acceptGaps(
  value: unknown,
  held: unknown,
  gaps: readonly Path[],
  mayLack: Rule,
  name = '',
  beside: Fields = {},
): unknown {
  if (gaps.length === 0) return value;
  // When a field must not be null, the server leaves out the object around it.
  if (!isObject(value) || gaps.some((path) => path.length === 0)) {
    return mayLack(name, beside) ? (value ?? held ?? null) : REFUSED;
  }
  const gapsIn = (step: string | number) =>
    gaps.flatMap(([first, ...rest]) => (first === step ? [rest] : []));

  if (Array.isArray(value)) {
    const entries = value.map((entry, index) =>
      acceptGaps(entry, findEntry(held, entry), gapsIn(index), mayLack, name),
    );
    if (!entries.includes(REFUSED)) return entries;
    if (!mayLack(`${name}.*`, {})) return REFUSED;
    const good = entries
      .map((entry, index) => (entry === REFUSED ? findEntry(held, value[index]) : entry))
      .filter((entry) => entry !== undefined);
    return good.some(isObject) ? good : REFUSED;
  }

  const before = isObject(held) && held.id === value.id ? held : {};
  const filled: Record<string, unknown> = { ...value };
  for (const field of new Set(gaps.map(([first]) => String(first)))) {
    const path = name ? `${name}.${field}` : field;
    filled[field] = acceptGaps(value[field], before[field], gapsIn(field), mayLack, path, value);
    if (filled[field] === REFUSED) return REFUSED;
  }
  return filled;
}
