import { purgeKeysByPrefix } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { lifecycle } from '@/shared/platform/lifecycle';
import { CMS_PAGE_ROUTES, cmsPageStorageKey, hydrateCmsPageCache } from '../page/cmsPageCache';
import { cmsSectionStorageKey, cmsTabCategoriesStorageKey } from './sectionCache';

const CLEAN_UP_WITHIN_MS = 10_000;

/**
 * Reads a page from the device into the Apollo cache. Call it before a screen first renders, so that the page is
 * there in the first frame. Each section reads its own content when it renders.
 */
export function hydrateCmsPageWithSections(route: string): void {
  const page = hydrateCmsPageCache(route)?.cmsPage;
  // Without a page it is not known which copies are unused.
  if (page) lifecycle.whenIdle(removeUnusedCopies, CLEAN_UP_WITHIN_MS);
}

/** Deletes copies that no longer belong to any page. */
function removeUnusedCopies(): void {
  const used = CMS_PAGE_ROUTES.flatMap((route) => {
    const page = hydrateCmsPageCache(route)?.cmsPage;
    if (!page) return [];
    const keysOf = ({ id }: { id: string }) => [cmsSectionStorageKey(id), cmsTabCategoriesStorageKey(id)];
    return [cmsPageStorageKey(route), ...keepGood(page.sections).flatMap(keysOf)];
  });
  purgeKeysByPrefix('cms.', new Set(used));
}
