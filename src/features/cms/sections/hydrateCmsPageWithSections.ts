import { purgeKeysByPrefix } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { lifecycle } from '@/shared/platform/lifecycle';
import { CMS_PAGE_ROUTES, cmsPageStorageKey, hydrateCmsPageCache } from '../page/cmsPageCache';
import { cmsSectionStorageKey, cmsTabCategoriesStorageKey } from './sectionCache';

const CLEAN_UP_WITHIN_MS = 10_000;

/**
 * Takes a page from the device into the client's cache. Called before a screen first draws, it lets the page stand in
 * the first frame: each section fetches its own content from the device when it is drawn.
 */
export function hydrateCmsPageWithSections(route: string): void {
  const page = hydrateCmsPageCache(route)?.cmsPage;
  // While there is no page, nobody can say which copies are unused.
  if (page) lifecycle.whenIdle(removeUnusedCopies, CLEAN_UP_WITHIN_MS);
}

/** Deletes the copies that belong to no page any more. */
function removeUnusedCopies(): void {
  const used = CMS_PAGE_ROUTES.flatMap((route) => {
    const page = hydrateCmsPageCache(route)?.cmsPage;
    if (!page) return [];
    const keysOf = ({ id }: { id: string }) => [cmsSectionStorageKey(id), cmsTabCategoriesStorageKey(id)];
    return [cmsPageStorageKey(route), ...keepGood(page.sections).flatMap(keysOf)];
  });
  purgeKeysByPrefix('cms.', new Set(used));
}
