import { createServerStore, useServerData } from '@/shared/api';
import type { DocumentType } from '@/shared/api/content';
import { hasId, readList } from '@/shared/lib/keepGood';
import { type BannerFragmentDoc, BannersPlacementDocument } from './api/banners.content';

export const BANNER_CACHE_KEY = 'banner.settings';
export const BANNER_CACHE_TIME_KEY = 'banner.timestamp';
export const BANNER_CACHE_EXPIRATION_TIME = 2 * 60 * 60 * 1_000;

export type Banner = DocumentType<typeof BannerFragmentDoc>;

/** The banners of the home and of the games lobby. They depend on who is playing. */
const store = createServerStore({
  name: 'Banner',
  keys: { data: BANNER_CACHE_KEY, time: BANNER_CACHE_TIME_KEY },
  lifetime: BANNER_CACHE_EXPIRATION_TIME,
  empty: { mainBanners: [] as Banner[], lobbyBanners: [] as Banner[] },
  request: async (fetch) => (await fetch(BannersPlacementDocument))?.bannersPlacement?.bannersPlacement,
  read: ({ mainBanners, lobbyBanners }) => ({
    mainBanners: readList(mainBanners, hasId),
    lobbyBanners: readList(lobbyBanners, hasId),
  }),
});
export const useBannerStore = store;

/** The banners for a screen, loaded when it needs them. */
export const useBanners = () => useServerData(store);
