import { CmsPageDocument } from '@/entities/cms';
import { apolloClient, endFirstAnswers, hydrateQuery, refreshQuery, type StoredQuery } from '@/shared/api';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import type { StoredKey } from '@/shared/config/storedKeys';
import { storage } from '@/shared/platform/storage';

export const CMS_HOME_ROUTE = '/';
export const CMS_LOBBY_ROUTE = '/games';
/** The pages whose stored copies are kept. */
export const CMS_PAGE_ROUTES = [CMS_HOME_ROUTE, CMS_LOBBY_ROUTE];

export const CMS_PAGE_CACHE_TTL = 2 * 60 * 60 * 1_000;

/** The version retires what earlier applications stored. */
export const cmsPageStorageKey = (route: string): StoredKey => `cms.page.v2.${route}`;

export type StoredCmsPage = StoredQuery<
  DocumentType<typeof CmsPageDocument>,
  VariablesOf<typeof CmsPageDocument>
>;

export const storedCmsPage = (route: string): StoredCmsPage => ({
  query: CmsPageDocument,
  variables: { route },
  storageKey: cmsPageStorageKey(route),
  ttl: CMS_PAGE_CACHE_TTL,
});

/** Makes the device's copy of the page available, however old it is; null when there is none. */
export const hydrateCmsPageCache = (route: string) => hydrateQuery(storedCmsPage(route));

/** For a page that fails to render: another one is requested. */
export function forgetCmsPage(route: string): void {
  storage.remove(cmsPageStorageKey(route));
  endFirstAnswers();
  apolloClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'cmsPage', args: { route, device: 'mobile' } });
}

/** Requests a page that no screen shows yet. */
export const refreshCmsPage = (route: string) => refreshQuery(storedCmsPage(route));
