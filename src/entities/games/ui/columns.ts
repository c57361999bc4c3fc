export const GAMES_LIST_HORIZONTAL_PADDING = 16;
export const GAMES_LIST_HORIZONTAL_GAP = 8;

/** How many columns of a strip can be seen, if only in part. */
export function getVisibleColumnsCount(width: number, itemSize: number): number {
  const room = Math.max(0, width - 2 * GAMES_LIST_HORIZONTAL_PADDING);
  return Math.max(1, Math.ceil(room / (Math.max(1, itemSize) + GAMES_LIST_HORIZONTAL_GAP)));
}

/** The rows of a category: fewer than allowed when it has few games. */
export const getCmsRowsCount = (count: number, rows: number, visibleColumns: number): number =>
  Math.max(1, Math.min(rows, Math.ceil(count / Math.max(1, visibleColumns))));

/** Columns for several rows. The items fill the first row from the left, then the next one. */
export function createCmsColumns<Item>(
  items: readonly Item[],
  rows: number,
  visibleColumns: number,
): Item[][] {
  const count = Math.min(items.length, Math.max(visibleColumns, Math.ceil(items.length / Math.max(1, rows))));
  return Array.from({ length: count }, (_, column) =>
    items.filter((_item, index) => index % count === column),
  );
}

/** Columns of two, filled one after the other; two items or fewer stand side by side. */
export function createPairs<Item>(items: readonly Item[]): Item[][] {
  if (items.length <= 2) return items.map((item) => [item]);
  return items.flatMap((_item, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));
}
