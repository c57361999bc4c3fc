import { createServerStore } from '@/shared/api';
import { TabBarSettingsDocument } from './api/tabBar.content';
import { readTabBarItems, type TabBarItem } from './tabBarItem';

/** The server sends the tabs as JSON text; the parsed list is stored. */
export const useTabBarStore = createServerStore({
  name: 'Tab bar',
  keys: { data: 'tabbar.settings', time: 'tabbar.timestamp' },
  lifetime: 2 * 60 * 60 * 1_000,
  empty: { data: [] as TabBarItem[] },
  async request(fetch): Promise<unknown[]> {
    const answer = await fetch(TabBarSettingsDocument);
    return JSON.parse(answer?.tabBarSettings?.tabBar ?? '');
  },
  read: (entries) => ({ data: readTabBarItems(entries) }),
  write: ({ data }) => data,
});
