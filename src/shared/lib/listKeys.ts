/**
 * React keys for the entries of a list that editors fill, and where one thing may stand twice: React leaves what shared
 * its key on screen when it goes. The keys of the others follow them wherever they move.
 */
export function listKeys(ids: readonly unknown[]): string[] {
  const counts = new Map<unknown, number>();
  return ids.map((id) => {
    const count = counts.get(id) ?? 0;
    counts.set(id, count + 1);
    return count > 0 ? `${id} ${count}` : String(id);
  });
}
