/**
 * React keys for the entries of a list from the CMS, which may contain one thing twice: with equal keys React leaves
 * old entries on screen. The keys of the others stay the same wherever they move.
 */
export function listKeys(ids: readonly unknown[]): string[] {
  const counts = new Map<unknown, number>();
  return ids.map((id) => {
    const count = counts.get(id) ?? 0;
    counts.set(id, count + 1);
    return count > 0 ? `${id} ${count}` : String(id);
  });
}
