import { useBannerStore } from '@/entities/banner';
import { readProviderRanking, useMainCategoriesStore, useProvidersStore } from '@/entities/games';
import { useQabsStore } from '@/entities/qab';
import { fetchFresh } from '@/shared/api';
import { HomeMainDataDocument } from './api/home.content';
import { HomeFederatedDataDocument } from './api/home.federated';

/**
 * Asks for everything that the application's own home shows in two requests. They bring the bonuses and the
 * configuration too: the client's cache hands those to whoever reads them. An answer that lacks a part, and one that
 * fails, leaves the part as it is. Never fails.
 */
export const refetchHome = () => Promise.allSettled([refetchMain(), refetchCatalogue()]);

async function refetchMain(): Promise<void> {
  const answer = await fetchFresh(HomeMainDataDocument);
  const banners = answer?.bannersPlacement?.bannersPlacement;
  const qabs = answer?.qabsPlacement?.qabsPlacement;
  if (banners) useBannerStore.getState().receive(banners);
  if (qabs) useQabsStore.getState().receive(qabs);
}

async function refetchCatalogue(): Promise<void> {
  const answer = await fetchFresh(HomeFederatedDataDocument);
  const categories = answer?.categoryPlacementv2?.categoryPlacement;
  const ranking = readProviderRanking(answer?.providerRankingv2);
  if (categories) useMainCategoriesStore.getState().receive(categories);
  if (ranking) useProvidersStore.getState().receive(ranking);
}
