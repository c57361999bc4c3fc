type Created = { readonly createdAt?: string | null };

/** Entries with an invalid time keep their place. */
export const newestFirst = <Entry extends Created>(entries: readonly Entry[]): Entry[] =>
  [...entries].sort((one, other) => Date.parse(other.createdAt ?? '') - Date.parse(one.createdAt ?? '') || 0);
