import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useEffect, useMemo } from 'react';
import { BANNER_CACHE_EXPIRATION_TIME, BannersByIdDocument } from '@/entities/banner';
import type { CmsSection } from '@/entities/cms';
import { CategoriesByIdDocument, MAIN_CATEGORIES_CACHE_EXPIRATION_TIME } from '@/entities/games';
import { QABS_CACHE_EXPIRATION_TIME, QabsByIdDocument } from '@/entities/qab';
import { hydrateQuery, persistQuery, preloadQuery, refreshQuery, type StoredQuery } from '@/shared/api';
import type { StoredKey } from '@/shared/config/storedKeys';
import { lookUp } from '@/shared/lib/lookUp';
import { TickerDocument } from '../api/ticker.content';
import { CARD_CACHE_EXPIRATION_TIME, CardsByIdDocument } from '../cards';
import { storedCmsPage } from '../page/cmsPageCache';
import { readCmsPageLayout } from '../page/useCmsPageLayout';
import { useStoredQueryUpkeep } from '../page/useStoredQueryUpkeep';

type Content = Pick<StoredQuery, 'query' | 'variables' | 'ttl'>;

const TICKER_CACHE_EXPIRATION_TIME = 2 * 60 * 60 * 1_000;

/** Each query keeps its own types; the cache asks for none. */
const content = <TVariables extends OperationVariables>(
  query: TypedDocumentNode<unknown, TVariables>,
  variables: TVariables,
  ttl: number,
) => ({ query, variables, ttl }) as Content;

/** Content that is listed by id. Without ids there is nothing to load. */
const byIds = (
  query: TypedDocumentNode<unknown, { ids: string[] }>,
  ids: string[] | null | undefined,
  ttl: number,
) => (ids?.length ? content(query, { ids }, ttl) : undefined);

/** The sections whose content is kept on the device, by type. */
export const CMS_SECTION_CACHE: Partial<Record<string, (section: CmsSection) => Content | undefined>> = {
  banners: ({ bannerIds }) => byIds(BannersByIdDocument, bannerIds, BANNER_CACHE_EXPIRATION_TIME),
  cards: ({ cardIds }) => byIds(CardsByIdDocument, cardIds, CARD_CACHE_EXPIRATION_TIME),
  qabs: ({ qabIds }) => byIds(QabsByIdDocument, qabIds, QABS_CACHE_EXPIRATION_TIME),
  category: ({ categoryIds }) =>
    byIds(CategoriesByIdDocument, categoryIds, MAIN_CATEGORIES_CACHE_EXPIRATION_TIME),
  // Those whose wins it shows.
  'top-winners': ({ categoryIds }) =>
    byIds(CategoriesByIdDocument, categoryIds, MAIN_CATEGORIES_CACHE_EXPIRATION_TIME),
  ticker: () => content(TickerDocument, {}, TICKER_CACHE_EXPIRATION_TIME),
};

export const cmsSectionStorageKey = (id: string): StoredKey => `cms.section.${id}`;

/** A section of tabs keeps their categories beside them. */
export const cmsTabCategoriesStorageKey = (id: string): StoredKey => `cms.section.${id}.categories`;

/** The stored query of a section's content; undefined for a section without any. */
function storedContent(section: CmsSection): StoredQuery | undefined {
  const content = lookUp(CMS_SECTION_CACHE, section.type)?.(section);
  return content ? { ...content, storageKey: cmsSectionStorageKey(section.id) } : undefined;
}

export function hydrateCmsSectionCache(section: CmsSection): void {
  const stored = storedContent(section);
  if (stored) hydrateQuery(stored);
}

/**
 * Requests the content before the section renders, which then finds it or shares the request. Rejects like any
 * request.
 */
export async function preloadCmsSection(section: CmsSection): Promise<void> {
  const stored = storedContent(section);
  if (stored) await preloadQuery(stored);
}

/** Stores what was loaded for a page that no screen shows. A page on screen stores its content itself. */
export function persistCmsPage(route: string): void {
  const page = persistQuery(storedCmsPage(route))?.cmsPage;
  for (const section of readCmsPageLayout(page)?.sections ?? []) {
    const stored = storedContent(section);
    if (stored) persistQuery(stored);
  }
}

/** How to refetch the content of each mounted section, by its id. */
const drawn = new Map<string, () => Promise<void>>();

/** Rejects like any request; does nothing for a section that is not mounted. */
export const refetchDrawnSection = async ({ id }: CmsSection): Promise<void> => drawn.get(id)?.();

/** For the component that renders the section's content. */
export function usePersistCmsSection(section: CmsSection): void {
  const stored = useMemo(() => storedContent(section), [section]);
  useStoredQueryUpkeep(stored);
  useEffect(() => {
    if (!stored) return undefined;
    const refetch = () => refreshQuery(stored);
    drawn.set(section.id, refetch);
    return () => {
      if (drawn.get(section.id) === refetch) drawn.delete(section.id);
    };
  }, [stored, section.id]);
}
