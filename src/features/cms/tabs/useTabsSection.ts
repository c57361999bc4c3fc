import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { CmsSection } from '@/entities/cms';
import { useAuth } from '@/entities/session';
import { useSuspendingQuery } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { errorReporting } from '@/shared/platform/errorReporting';
import { createPlayerStore } from '@/shared/session';
import { MobileCmsTabCategoriesDocument, MobileSectionTabsDocument } from '../api/tabs.federated';
import {
  getSectionTabCategoryIds,
  insertFavoritesTab,
  normalizeSectionTabIds,
  resolveCmsSectionTabs,
  resolveFavoritesPosition,
  SECTION_TAB_CATEGORIES_LIMIT,
  SECTION_TABS_LIMIT,
} from './model';

type Choice = { slug?: string; appliedParams?: object };

/** The chosen tab of each section: it stays while the player is elsewhere, also when the section is unmounted. */
const useChosenTabs = createPlayerStore<Record<string, Choice>>(() => ({}));

const choose = (sectionId: string, choice: Choice) =>
  useChosenTabs.setState((chosen) => ({ [sectionId]: { ...chosen[sectionId], ...choice } }));

/** A section's tabs and the chosen one. Waits for them and fails like every section. */
export function useTabsSection({ id, tabIds, showFavorites, favoritesPosition }: CmsSection) {
  const { t } = useTranslation('lobbyNavigation');
  const isSignedIn = useAuth(({ isAuth, ready }) => isAuth && ready);

  const wanted = normalizeSectionTabIds(tabIds);
  useLimitReport(
    wanted.truncated,
    `CMS tabs section ${id} exceeds the ${SECTION_TABS_LIMIT}-tab query limit`,
  );
  const answer = useSuspendingQuery(
    MobileSectionTabsDocument,
    wanted.ids.length > 0 ? { ids: wanted.ids } : undefined,
  );
  const sectionTabs = answer?.sectionTabs ?? [];

  const named = getSectionTabCategoryIds(wanted.ids, sectionTabs);
  useLimitReport(
    named.truncated,
    `CMS tabs section ${id} exceeds the ${SECTION_TAB_CATEGORIES_LIMIT}-category query limit`,
  );
  const categories = useSuspendingQuery(
    MobileCmsTabCategoriesDocument,
    named.ids.length > 0 ? { ids: named.ids } : undefined,
  )?.categoriesv2?.categories;

  const cmsTabs = resolveCmsSectionTabs(wanted.ids, sectionTabs, categories ?? []);
  const tabs = insertFavoritesTab(cmsTabs, {
    enabled: !!showFavorites && isSignedIn,
    position: resolveFavoritesPosition(wanted.ids, cmsTabs, favoritesPosition),
    title: t('favorites'),
  });

  // A link names a tab once; afterwards the player chooses.
  const params = useRoute().params as { customSlug?: string } | undefined;
  const chosen = useChosenTabs((all) => all[id]);
  useEffect(() => {
    if (params?.customSlug && params !== chosen?.appliedParams)
      choose(id, { slug: params.customSlug, appliedParams: params });
  }, [id, params, chosen?.appliedParams]);

  return {
    tabs,
    activeTab: tabs.find(({ slug }) => slug === chosen?.slug),
    hasCategories: cmsTabs.length > 0,
    selectTab: (slug: string) => choose(id, { slug }),
  };
}

function useLimitReport(isExceeded: boolean, message: string): void {
  useEffect(() => {
    if (isExceeded) errorReporting.captureException(new Error(message), { level: 'warning' });
  }, [isExceeded, message]);
}
