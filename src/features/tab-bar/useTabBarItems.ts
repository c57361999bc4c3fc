import { useIsExchangeEnabled } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { TabBarRoutes } from '@/navigation/routes';
import { DisplayTabBarItem, getTabBarItemRoute, type TabBarItem } from './tabBarItem';
import { useTabBarStore } from './useTabBarStore';

type Player = { isAuth: boolean; isExchangeEnabled: boolean };

export function filterTabBarItems(items: TabBarItem[], { isAuth, isExchangeEnabled }: Player): TabBarItem[] {
  return items.filter((item) => {
    const route = getTabBarItemRoute(item);
    if (item.enabled !== true || !route) return false;
    if (route === TabBarRoutes.Exchange && !isExchangeEnabled) return false;
    if (item.displayFor === DisplayTabBarItem.LOGGED_IN) return isAuth;
    return item.displayFor !== DisplayTabBarItem.NOT_LOGGED_IN || !isAuth;
  });
}

/** The server's tabs for the present player, in the server's order. */
export function useTabBarItems(): { filteredData: TabBarItem[]; loading: boolean } {
  const data = useTabBarStore((state) => state.data);
  const loading = useTabBarStore((state) => state.loading);
  const isAuth = useAuth((state) => state.isAuth);
  const isExchangeEnabled = useIsExchangeEnabled();
  return { filteredData: filterTabBarItems(data, { isAuth, isExchangeEnabled }), loading };
}
