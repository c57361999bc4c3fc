/** The items in the order of the ids; ids without an item and items without an id in the list are left out. */
export function orderByIds<Id, Item extends { id: Id }>(items: readonly Item[], ids: readonly Id[]): Item[] {
  const byId = new Map(items.map((item) => [item.id, item]));
  return ids.flatMap((id) => byId.get(id) ?? []);
}
