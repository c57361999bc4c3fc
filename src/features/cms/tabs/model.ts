import { type DisplayMethod, normalizeDisplayMethod } from '@/entities/cms';
import { FAVORITES } from '@/entities/games';
import type { DocumentType } from '@/shared/api/federated';
import type { MobileCmsTabCategoriesDocument, MobileSectionTabsDocument } from '../api/tabs.federated';

export type SectionTab = NonNullable<DocumentType<typeof MobileSectionTabsDocument>['sectionTabs']>[number];
export type TabCategory = NonNullable<
  NonNullable<DocumentType<typeof MobileCmsTabCategoriesDocument>['categoriesv2']>['categories']
>[number];

export type CmsSectionTab = {
  id: number | string;
  title: string;
  /** As the server writes it: it names the tab. */
  slug: string;
  iconUrl: string;
  categories: { id: string; slug: string; title: string; displayMethod: DisplayMethod }[];
  isFavorites: boolean;
};

export const SECTION_TABS_LIMIT = 100;
export const SECTION_TAB_CATEGORIES_LIMIT = 1_000;

const limited = <Id>(ids: ReadonlySet<Id>, limit: number) => ({
  ids: [...ids].slice(0, limit),
  truncated: ids.size > limit,
});

export function normalizeSectionTabIds(ids: unknown, limit = SECTION_TABS_LIMIT) {
  const list: unknown[] = Array.isArray(ids) ? ids : [];
  return limited(
    new Set(list.filter((id): id is number => typeof id === 'number' && Number.isInteger(id) && id > 0)),
    limit,
  );
}

/** The tabs that can be shown, in the order in which an editor has placed them. */
function findShownTabs(tabIds: readonly number[], tabs: readonly SectionTab[]): SectionTab[] {
  const byId = new Map(tabs.map((tab) => [tab.id, tab]));
  return tabIds.flatMap((id) => {
    const tab = byId.get(id);
    return tab?.enabled && tab.slug?.trim() ? tab : [];
  });
}

const categoryIdsOf = ({ categories }: SectionTab) =>
  (categories ?? []).flatMap(({ categoryId }) => categoryId || []);

export const getSectionTabCategoryIds = (
  tabIds: readonly number[],
  tabs: readonly SectionTab[],
  limit = SECTION_TAB_CATEGORIES_LIMIT,
) => limited(new Set(findShownTabs(tabIds, tabs).flatMap(categoryIdsOf)), limit);

/** The tabs with their categories; a tab without any is left out. */
export function resolveCmsSectionTabs(
  tabIds: readonly number[],
  tabs: readonly SectionTab[],
  categories: readonly (TabCategory | null)[],
): CmsSectionTab[] {
  const byId = new Map(categories.map((category) => [category?.id, category]));
  return findShownTabs(tabIds, tabs).flatMap((tab) => {
    const methods = new Map(
      // Reversed, so that of two entries the first stays.
      [...(tab.categories ?? [])]
        .reverse()
        .map(({ categoryId, displayMethod }) => [categoryId, displayMethod]),
    );
    const held = [...new Set(categoryIdsOf(tab))].flatMap((id) => {
      const category = byId.get(id);
      const slug = category?.slug?.trim();
      if (!slug) return [];
      const title = category?.title?.trim() || category?.name?.trim() || '';
      return { id, slug, title, displayMethod: normalizeDisplayMethod(methods.get(id)) };
    });
    if (held.length === 0) return [];
    const { id, title, slug, iconUrl } = tab;
    return {
      id,
      title: title ?? '',
      slug: slug ?? '',
      iconUrl: iconUrl ?? '',
      categories: held,
      isFavorites: false,
    };
  });
}

/** The editor's position counts all tabs that he has placed, but some may not be shown. Both count from 1. */
export function resolveFavoritesPosition(
  tabIds: readonly number[],
  tabs: readonly CmsSectionTab[],
  position: number | null | undefined,
): number {
  const shown = new Set(tabs.map(({ id }) => id));
  const before = Math.max(0, Math.trunc(position || 1) - 1);
  return tabIds.slice(0, before).filter((id) => shown.has(id)).length + 1;
}

type FavoritesTab = { enabled: boolean; position: number; title: string };

export function insertFavoritesTab(
  tabs: CmsSectionTab[],
  { enabled, position, title }: FavoritesTab,
): CmsSectionTab[] {
  if (!enabled || tabs.some(({ slug }) => slug === FAVORITES)) return tabs;
  const favorites: CmsSectionTab = {
    id: FAVORITES,
    title,
    slug: FAVORITES,
    iconUrl: '',
    categories: [],
    isFavorites: true,
  };
  const index = Math.max(0, Math.trunc(position || 1) - 1);
  return [...tabs.slice(0, index), favorites, ...tabs.slice(index)];
}
