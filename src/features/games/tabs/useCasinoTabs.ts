import { DISPLAY_METHOD, normalizeDisplayMethod } from '@/entities/cms';
import { createServerStore, useServerData } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { keepGood, readList } from '@/shared/lib/keepGood';
import { TabsDocument, type TabV2FragmentDoc } from '../api/tabs.federated';

export type CasinoTab = DocumentType<typeof TabV2FragmentDoc>;

/** The tabs of the casino, each with a few categories. Available offline. */
const store = createServerStore({
  name: 'CasinoTabs',
  keys: { data: 'casinoTabs.v1.settings', time: 'casinoTabs.v1.timestamp' },
  lifetime: 60 * 60 * 1_000,
  empty: { tabs: [] as CasinoTab[] },
  request: async (fetch) => (await fetch(TabsDocument))?.tabsv2,
  read: ({ tabs }) => ({ tabs: readList(tabs) }),
});

export const useCasinoTabs = () => useServerData(store);

/** The categories of a tab that can have games, each once. */
export function getTabCategories(tab: CasinoTab | undefined) {
  const seen = new Set<string>();
  return keepGood(tab?.categories).flatMap(({ categorySlug, ...category }) => {
    if (!categorySlug || seen.has(categorySlug)) return [];
    seen.add(categorySlug);
    return [{ ...category, categorySlug }];
  });
}

export const hasTwoRows = (displayMethod: string | null | undefined): boolean =>
  normalizeDisplayMethod(displayMethod) === DISPLAY_METHOD.TWO_ROWS;
