type Created = { readonly createdAt?: string | null };

/** Times that cannot be read leave their entries where the server put them. */
export const newestFirst = <Entry extends Created>(entries: readonly Entry[]): Entry[] =>
  [...entries].sort((one, other) => Date.parse(other.createdAt ?? '') - Date.parse(one.createdAt ?? '') || 0);
