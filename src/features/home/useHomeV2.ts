import { useLayoutEffect } from 'react';
import { useBannerStore, useBanners } from '@/entities/banner';
import { reloadPromoPageBonuses } from '@/entities/bonus';
import {
  readProviderRanking,
  useMainCategories,
  useMainCategoriesStore,
  useProviders,
  useProvidersStore,
} from '@/entities/games';
import { useQabs, useQabsStore } from '@/entities/qab';
import { fetchFresh, getGraphQLErrors } from '@/shared/api';
import { HomeMainDataDocument } from './api/home.content';
import { HomeFederatedDataDocument } from './api/home.federated';

/**
 * Requests everything that the application's own home shows in two queries. They include bonuses and configuration,
 * which other readers get from the Apollo cache. A query with any gap is refused, and each part but the configuration
 * then asks alone. What still fails stays as it is. Never fails.
 */
export async function refetchHome(): Promise<void> {
  const main = fetchFresh(HomeMainDataDocument);
  const federated = fetchFresh(HomeFederatedDataDocument);
  // All parts arrive together, so that the layout changes once.
  const both = Promise.allSettled([main, federated]);
  const partOf =
    <Answer, Part>(answer: Promise<Answer>, pick: (answer: Answer) => Part) =>
    async () => {
      await both;
      return pick(await answer);
    };
  // As `loadFrom` does for the other parts. After a lost connection another request would be lost too.
  const reloadBonuses = async (failure: unknown) => {
    if (getGraphQLErrors(failure).length > 0) await reloadPromoPageBonuses();
  };
  await Promise.all([
    federated.catch(reloadBonuses).catch(() => {}),
    useBannerStore.getState().loadFrom(partOf(main, (data) => data?.bannersPlacement?.bannersPlacement)),
    useQabsStore.getState().loadFrom(partOf(main, (data) => data?.qabsPlacement?.qabsPlacement)),
    useMainCategoriesStore
      .getState()
      .loadFrom(partOf(federated, (data) => data?.categoryPlacementv2?.categoryPlacement)),
    useProvidersStore
      .getState()
      .loadFrom(partOf(federated, (data) => readProviderRanking(data?.providerRankingv2))),
  ]);
}

const STORES = [useBannerStore, useQabsStore, useMainCategoriesStore, useProvidersStore];

/** The shared loading and failed state, as long as no section has anything to show. */
export function useHomeV2() {
  // Shows the stored data in the first frame. Old parts are refreshed together, before each would load by itself.
  useLayoutEffect(() => {
    const areFresh = STORES.map((store) => store.getState().showCopy());
    if (areFresh.includes(false)) void refetchHome();
  }, []);
  const parts = [useBanners(), useQabs(), useMainCategories(), useProviders()];
  const isEmpty = parts.every(({ hasData }) => !hasData);
  const loading = isEmpty && parts.some(({ loading, initialized }) => loading || !initialized);
  const error = isEmpty && !loading && parts.some(({ error }) => error);
  return { data: loading || error ? null : parts, loading, error };
}
