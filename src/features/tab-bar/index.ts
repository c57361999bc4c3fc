export { TabBarSettingsDocument as getTabBarSettingsQuery } from './api/tabBar.content';
export { getTabBarItemRoute, getTabBarItemSlug, type TabBarItem } from './tabBarItem';
export { useTabBarItems } from './useTabBarItems';
export { useTabBarStore } from './useTabBarStore';
