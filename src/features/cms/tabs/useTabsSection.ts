import type { TypedDocumentNode } from '@apollo/client';
import { useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import type { CmsSection } from '@/entities/cms';
import { useAuth } from '@/entities/session';
import { hydrateQuery, preloadQuery, useSuspendingQuery } from '@/shared/api';
import type { StoredKey } from '@/shared/config/storedKeys';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { errorReporting } from '@/shared/platform/errorReporting';
import { createPlayerStore } from '@/shared/session';
import { MobileCmsTabCategoriesDocument, MobileSectionTabsDocument } from '../api/tabs.federated';
import { useStoredQueryUpkeep } from '../page/useStoredQueryUpkeep';
import { cmsSectionStorageKey, cmsTabCategoriesStorageKey } from '../sections/sectionCache';
import {
  getSectionTabCategoryIds,
  insertFavoritesTab,
  normalizeSectionTabIds,
  resolveCmsSectionTabs,
  resolveFavoritesPosition,
  SECTION_TAB_CATEGORIES_LIMIT,
  SECTION_TABS_LIMIT,
} from './model';

const TABS_FRESH_MS = 2 * 60 * 60 * 1_000;

type Choice = { slug?: string; appliedParams?: object };

/** The chosen tab of each section. It stays while the section is unmounted. */
const useChosenTabs = createPlayerStore<Record<string, Choice>>(() => ({}));

const choose = (sectionId: string, choice: Choice) =>
  useChosenTabs.setState((chosen) => ({ [sectionId]: { ...lookUp(chosen, sectionId), ...choice } }));

const useWantedTab = () => useRoute().params as { customSlug?: string } | undefined;

/** Whether a tab will be open once the section has loaded. */
export function useHasChosenTab(sectionId: string): boolean {
  const wanted = useWantedTab()?.customSlug;
  return useChosenTabs((all) => !!(lookUp(all, sectionId)?.slug ?? wanted));
}

const storedAnswer = <TData, Id>(
  query: TypedDocumentNode<TData, { ids: Id[] }>,
  ids: Id[],
  storageKey: StoredKey,
) => (ids.length > 0 ? { query, variables: { ids }, storageKey, ttl: TABS_FRESH_MS } : undefined);

/** Requests the tabs, then their categories, before the section renders. Rejects like any request. */
export async function preloadTabsSection({ id, tabIds }: CmsSection): Promise<void> {
  const { ids } = normalizeSectionTabIds(tabIds);
  const tabs = storedAnswer(MobileSectionTabsDocument, ids, cmsSectionStorageKey(id));
  if (!tabs) return;
  await preloadQuery(tabs);
  const named = getSectionTabCategoryIds(ids, hydrateQuery(tabs)?.sectionTabs ?? []);
  const categories = storedAnswer(MobileCmsTabCategoriesDocument, named.ids, cmsTabCategoriesStorageKey(id));
  if (categories) await preloadQuery(categories);
}

/** The answer for these ids: the stored one if there is any, else it suspends. */
function useKeptAnswer<TData, Id>(
  query: TypedDocumentNode<TData, { ids: Id[] }>,
  ids: Id[],
  storageKey: StoredKey,
): TData | undefined {
  const wanted = JSON.stringify(ids);
  const stored = useMemo(
    () => storedAnswer(query, JSON.parse(wanted) as Id[], storageKey),
    [query, wanted, storageKey],
  );
  useState(() => stored && hydrateQuery(stored));
  const answer = useSuspendingQuery(query, stored?.variables);
  useStoredQueryUpkeep(stored);
  return answer;
}

/** A section's tabs and the chosen one. Suspends while they load and throws when that fails. */
export function useTabsSection({ id, tabIds, showFavorites, favoritesPosition }: CmsSection) {
  const { t } = useTranslation('lobbyNavigation');
  const isSignedIn = useAuth(({ isAuth, ready }) => isAuth && ready);

  const wanted = normalizeSectionTabIds(tabIds);
  useLimitReport(
    wanted.truncated,
    `CMS tabs section ${id} exceeds the ${SECTION_TABS_LIMIT}-tab query limit`,
  );
  const answer = useKeptAnswer(MobileSectionTabsDocument, wanted.ids, cmsSectionStorageKey(id));
  const sectionTabs = answer?.sectionTabs ?? [];

  const named = getSectionTabCategoryIds(wanted.ids, sectionTabs);
  useLimitReport(
    named.truncated,
    `CMS tabs section ${id} exceeds the ${SECTION_TAB_CATEGORIES_LIMIT}-category query limit`,
  );
  const categories = useKeptAnswer(MobileCmsTabCategoriesDocument, named.ids, cmsTabCategoriesStorageKey(id))
    ?.categoriesv2?.categories;

  const cmsTabs = resolveCmsSectionTabs(wanted.ids, sectionTabs, categories ?? []);
  const tabs = insertFavoritesTab(cmsTabs, {
    enabled: !!showFavorites && isSignedIn,
    position: resolveFavoritesPosition(wanted.ids, cmsTabs, favoritesPosition),
    title: t('favorites'),
  });

  // A link selects a tab once; after that the player does.
  const params = useWantedTab();
  const chosen = useChosenTabs((all) => lookUp(all, id));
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
