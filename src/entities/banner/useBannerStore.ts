import { useEffect } from 'react';
import { create } from 'zustand';
import { apolloClient, isSessionExpiredError } from '@/shared/api';
import type { DocumentType } from '@/shared/api/content';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';
import { type BannerFragmentDoc, BannersPlacementDocument } from './api/banners.content';

export const BANNER_CACHE_KEY = 'banner.settings';
export const BANNER_CACHE_TIME_KEY = 'banner.timestamp';
export const BANNER_CACHE_EXPIRATION_TIME = 2 * 60 * 60 * 1_000;

export type Banner = DocumentType<typeof BannerFragmentDoc>;
type Placements = { mainBanners: Banner[]; lobbyBanners: Banner[] };

type BannerState = Placements & {
  loading: boolean;
  error: boolean;
  /** When the server gave the banners. */
  timestamp: number | undefined;
  /** A load has begun, whatever came of it. */
  initialized: boolean;
  /** Shows the banners of the last time at once and asks the server when those are old. Never fails. */
  loadWithCache(): Promise<void>;
  /** Asks the server, whatever is held: the banners depend on who is playing. Never fails. */
  refetch(): Promise<void>;
};

const noBanners: Placements = { mainBanners: [], lobbyBanners: [] };

/** Counts the changes of who is asking: an answer meant for the one before is dropped. */
let generation = 0;

export const useBannerStore = create<BannerState>()((set, get) => ({
  ...noBanners,
  loading: false,
  error: false,
  timestamp: undefined,
  initialized: false,

  async loadWithCache() {
    if (get().loading) return;
    const startedIn = generation;
    set({ loading: true, initialized: true, error: false });
    try {
      const snapshot = readSnapshot();
      if (snapshot) set(snapshot);
      if (!isCacheValid(snapshot?.timestamp, BANNER_CACHE_EXPIRATION_TIME)) {
        const placements = await fetchPlacements();
        if (startedIn !== generation) return;
        const timestamp = Date.now();
        storage.set(BANNER_CACHE_KEY, JSON.stringify(placements));
        storage.set(BANNER_CACHE_TIME_KEY, String(timestamp));
        set({ ...placements, timestamp });
      }
      set({ loading: false });
    } catch (failure) {
      if (startedIn !== generation) return;
      // The player has gone; who comes next loads anew.
      if (isSessionExpiredError(failure)) return set({ loading: false });
      console.error('Banner cache error:', failure);
      errorReporting.captureException(failure);
      set({ loading: false, error: true });
    }
  },

  refetch() {
    generation += 1;
    storage.remove(BANNER_CACHE_KEY);
    storage.remove(BANNER_CACHE_TIME_KEY);
    set({ ...noBanners, timestamp: undefined, error: false, loading: false });
    return get().loadWithCache();
  },
}));

async function fetchPlacements(): Promise<Placements> {
  const { data } = await apolloClient.query({
    query: BannersPlacementDocument,
    fetchPolicy: 'network-only',
    // Never the answer to a request that left before the player signed in or out.
    context: { queryDeduplication: false },
  });
  const placements = data?.bannersPlacement?.bannersPlacement;
  return { mainBanners: placements?.mainBanners ?? [], lobbyBanners: placements?.lobbyBanners ?? [] };
}

/** A snapshot that cannot be read counts as none: the server is asked. */
function readSnapshot(): (Placements & { timestamp: number | undefined }) | undefined {
  try {
    const { mainBanners, lobbyBanners } = JSON.parse(storage.getString(BANNER_CACHE_KEY) ?? '');
    const timestamp = Number(storage.getString(BANNER_CACHE_TIME_KEY)) || undefined;
    return { mainBanners: mainBanners ?? [], lobbyBanners: lobbyBanners ?? [], timestamp };
  } catch {
    return undefined;
  }
}

/** The banners for a screen, loaded when it needs them. */
export function useBanners() {
  const { initialized, timestamp, loading, error, mainBanners, lobbyBanners, loadWithCache, refetch } =
    useBannerStore();
  const isValid = isCacheValid(timestamp, BANNER_CACHE_EXPIRATION_TIME);
  const needsLoad = !error && !loading && !(initialized && isValid);
  useEffect(() => {
    if (needsLoad) void loadWithCache();
  }, [needsLoad, loadWithCache]);
  const hasData = mainBanners.length > 0 || lobbyBanners.length > 0;
  return { mainBanners, lobbyBanners, loading, error, hasData, isValid, loadWithCache, refetch };
}
