import { useEffect, useState } from 'react';
import { type CmsSection, SectionType } from '@/entities/cms';
import { preloadQuery } from '@/shared/api';
import { withTimeout } from '@/shared/lib/withTimeout';
import { hydrateCmsPageCache, storedCmsPage } from '../page/cmsPageCache';
import { readCmsPageLayout } from '../page/useCmsPageLayout';
import { preloadTabsSection } from '../tabs/useTabsSection';
import { countFirstSections } from './estimatedSize';
import { preloadCmsSection } from './sectionCache';

/** After this time the screen shows what has loaded, and placeholders for the rest. */
const LIMIT_MS = 1_000;

const running = new Map<string, Promise<void>>();

/**
 * Requests a page that the device does not have, and the content of its first screen, while the application is still
 * starting. Never fails: the screen shares these requests and handles their errors.
 */
export function preloadCmsPage(route: string): Promise<void> {
  const job = running.get(route) ?? preload(route).finally(() => running.delete(route));
  running.set(route, job);
  return job;
}

/** Requests what a section suspends for. Rejects like any request. */
export const preloadSection = (section: CmsSection): Promise<void> =>
  section.type === SectionType.TABS ? preloadTabsSection(section) : preloadCmsSection(section);

async function preload(route: string): Promise<void> {
  if (hydrateCmsPageCache(route)) return;
  try {
    await preloadQuery(storedCmsPage(route));
    const { sections } = readCmsPageLayout(hydrateCmsPageCache(route)?.cmsPage) ?? { sections: [] };
    await Promise.allSettled(sections.slice(0, countFirstSections(sections, 1)).map(preloadSection));
  } catch {}
}

/**
 * Whether a page is about to arrive. A screen that mounts its readers only then renders the page once: React renders
 * what follows a `Suspense` fallback last, after all other updates, and there are many at start.
 */
export function useIsCmsPageComing(route: string): boolean {
  const [isComing, setIsComing] = useState(() => running.has(route) || !hydrateCmsPageCache(route));
  useEffect(() => {
    if (!isComing) return undefined;
    let isMounted = true;
    void withTimeout(preloadCmsPage(route), LIMIT_MS).then(() => isMounted && setIsComing(false));
    return () => {
      isMounted = false;
    };
  }, [isComing, route]);
  return isComing;
}
