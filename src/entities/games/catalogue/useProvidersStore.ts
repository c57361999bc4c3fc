import { createServerStore, useServerData } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { readList } from '@/shared/lib/keepGood';
import { ProviderRankingDocument, type ProviderV2FragmentDoc } from '../api/providers.federated';

export const PROVIDERS_CACHE_KEY = 'providers.v2.settings';
export const PROVIDERS_CACHE_TIME_KEY = 'providers.v2.timestamp';
export const PROVIDERS_CACHE_EXPIRATION_TIME = 6 * 60 * 60 * 1_000;

export type Provider = DocumentType<typeof ProviderV2FragmentDoc>;
type Ranking = NonNullable<DocumentType<typeof ProviderRankingDocument>['providerRankingv2']>;

/** The ranking in the form in which it is stored. */
export const readProviderRanking = (ranking: Ranking | null | undefined) =>
  ranking && { providers: ranking.providerList, providersWidget: ranking.providerWidget };

/** The makers of the games: all of them by rank, and the choice for the strips. */
const store = createServerStore({
  name: 'Providers',
  keys: { data: PROVIDERS_CACHE_KEY, time: PROVIDERS_CACHE_TIME_KEY },
  lifetime: PROVIDERS_CACHE_EXPIRATION_TIME,
  empty: { providers: [] as Provider[], providersWidget: [] as Provider[] },
  request: async (fetch) => readProviderRanking((await fetch(ProviderRankingDocument))?.providerRankingv2),
  read: ({ providers, providersWidget }) => ({
    providers: readList(providers),
    providersWidget: readList(providersWidget),
  }),
});
export const useProvidersStore = store;

export const useProviders = () => useServerData(store);
