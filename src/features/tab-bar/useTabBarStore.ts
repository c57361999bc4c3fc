import { create } from 'zustand';
import { apolloClient } from '@/shared/api';
import { isCacheValid } from '@/shared/lib/isCacheValid';
import { errorReporting } from '@/shared/platform/errorReporting';
import { storage } from '@/shared/platform/storage';
import { TabBarSettingsDocument } from './api/tabBar.content';
import { parseTabBarItems, type TabBarItem } from './tabBarItem';

const TAB_BAR_CACHE_KEY = 'tabbar.settings';
const TAB_BAR_CACHE_TIME_KEY = 'tabbar.timestamp';
const TAB_BAR_CACHE_EXPIRATION_TIME = 2 * 60 * 60 * 1_000;

type TabBarState = {
  data: TabBarItem[];
  loading: boolean;
  /** Shows the tabs of the last time at once and asks the server for newer ones when those are old. Never fails. */
  loadWithCache(): Promise<void>;
};

export const useTabBarStore = create<TabBarState>()((set, get) => ({
  data: [],
  loading: false,

  async loadWithCache() {
    if (get().loading) return;
    set({ loading: true });
    try {
      const cached = readCache();
      if (cached) set({ data: cached, loading: false });
      const writtenAt = Number(storage.getString(TAB_BAR_CACHE_TIME_KEY));
      if (isCacheValid(writtenAt, TAB_BAR_CACHE_EXPIRATION_TIME)) return;

      const { data } = await apolloClient.query({
        query: TabBarSettingsDocument,
        fetchPolicy: 'network-only',
      });
      const text = data?.tabBarSettings?.tabBar;
      if (!text) return;
      const items = parseTabBarItems(text);
      storage.set(TAB_BAR_CACHE_KEY, text);
      storage.set(TAB_BAR_CACHE_TIME_KEY, String(Date.now()));
      set({ data: items });
    } catch (error) {
      console.error('The tab bar could not be loaded:', error);
      errorReporting.captureException(error);
    } finally {
      set({ loading: false });
    }
  },
}));

/** A text that cannot be read goes away with its time, so that the next start asks the server. */
function readCache(): TabBarItem[] | undefined {
  const text = storage.getString(TAB_BAR_CACHE_KEY);
  if (!text) return undefined;
  try {
    return parseTabBarItems(text);
  } catch (error) {
    storage.remove(TAB_BAR_CACHE_KEY);
    storage.remove(TAB_BAR_CACHE_TIME_KEY);
    throw error;
  }
}
