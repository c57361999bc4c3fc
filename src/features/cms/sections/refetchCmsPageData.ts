import type { CmsSection } from '@/entities/cms';
import { refetchLoadedCategories, useProvidersStore } from '@/entities/games';
import { apolloClient } from '@/shared/api';
import { outdateStoredAnswers } from '../page/useStoredQueryUpkeep';
import { refetchDrawnSection } from './sectionCache';

/** What sections read beside the content that is kept on the device. */
const SECTION_QUERIES = ['MobileSectionTabs', 'MobileCmsTabCategories', 'promoPageBonuses', 'Favorites'];

type Options = {
  sections: readonly CmsSection[];
  refetchLayout: () => Promise<unknown>;
  /** Started by the caller; waited for as well. */
  further?: Promise<unknown>[];
};

/** Refreshes everything that a page shows in the background. What fails stays as it is. Never fails. */
export function refetchCmsPageData({ sections, refetchLayout, further = [] }: Options) {
  outdateStoredAnswers();
  const observed = [...apolloClient.getObservableQueries('active')].filter(({ queryName }) =>
    SECTION_QUERIES.includes(queryName ?? ''),
  );
  return Promise.allSettled([
    refetchLayout(),
    ...sections.map(refetchDrawnSection),
    ...observed.map((query) => query.refetch()),
    refetchLoadedCategories(),
    useProvidersStore.getState().refetch(),
    ...further,
  ]);
}
