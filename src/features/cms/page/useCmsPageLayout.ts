import { useMemo } from 'react';
import { type CmsPage, CmsPageDocument, type CmsSection, SectionType } from '@/entities/cms';
import { refreshQuery, useSuspendingQuery } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { storedCmsPage } from './cmsPageCache';
import { useStoredQueryUpkeep } from './useStoredQueryUpkeep';

export type CmsPageLayout = { sections: CmsSection[]; showMoreGames: boolean };

/** Drawn by the site and by custom pages only. */
const LEFT_OUT: readonly string[] = [SectionType.CUSTOM_BLOCK, SectionType.SPORTSBOOK];

/** The sections of a page in their order; null when the server has no such page. */
export const readCmsPageLayout = (page: CmsPage | null | undefined): CmsPageLayout | null =>
  page
    ? {
        sections: keepGood(page.sections, ({ type }) => !LEFT_OUT.includes(type)).sort(
          (a, b) => a.sort - b.sort,
        ),
        showMoreGames: page.showMoreGames ?? false,
      }
    : null;

/**
 * The layout of a page; null when the server has no such page. Suspends until the page is there, and throws when its
 * first request fails.
 */
export function useCmsPageLayout(route: string) {
  const stored = useMemo(() => storedCmsPage(route), [route]);
  const { cmsPage } = useSuspendingQuery(CmsPageDocument, stored.variables);
  useStoredQueryUpkeep(stored);
  const layout = useMemo(() => readCmsPageLayout(cmsPage), [cmsPage]);
  // Refetched through the client, not through the suspending hook: the screen keeps its sections meanwhile.
  const refetch = useMemo(() => () => refreshQuery(stored), [stored]);
  return { layout, refetch };
}
