export { getTabBarItemRoute, getTabBarItemSlug, type TabBarItem } from './tabBarItem';
export { useTabBarItems } from './useTabBarItems';
export { useTabBarStore } from './useTabBarStore';
