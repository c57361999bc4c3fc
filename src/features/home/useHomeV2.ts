import { useLayoutEffect } from 'react';
import { useBannerStore, useBanners } from '@/entities/banner';
import {
  readProviderRanking,
  useMainCategories,
  useMainCategoriesStore,
  useProviders,
  useProvidersStore,
} from '@/entities/games';
import { useQabs, useQabsStore } from '@/entities/qab';
import { fetchFresh } from '@/shared/api';
import { HomeMainDataDocument } from './api/home.content';
import { HomeFederatedDataDocument } from './api/home.federated';

/**
 * Asks for everything that the application's own home shows in two requests. They bring the bonuses and the
 * configuration too: the client's cache hands those to whoever reads them. An answer that lacks a part, and one that
 * fails, leaves the part as it is. Never fails.
 */
export async function refetchHome(): Promise<void> {
  const main = fetchFresh(HomeMainDataDocument);
  const federated = fetchFresh(HomeFederatedDataDocument);
  // All parts come together, so that the page moves once.
  const both = Promise.allSettled([main, federated]);
  const partOf =
    <Answer, Part>(answer: Promise<Answer>, pick: (answer: Answer) => Part) =>
    async () => {
      await both;
      return pick(await answer);
    };
  await Promise.all([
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

/** As long as no part has anything to show, the home speaks for all of them. */
export function useHomeV2() {
  // What the device has stands in the first frame. What is old comes together, before each part would ask for itself.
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
