import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { HomeScreen } from '@/features/home';
import { PromoScreen } from '@/features/promo';
import { ExchangeScreen, SportScreen } from '@/features/sportsbook';
import { getTabBarItemRoute, getTabBarItemSlug, type TabBarItem } from '@/features/tab-bar';
import type { TFunction } from '@/shared/i18n';
import { GamesTabIcon, HomeTabIcon, MenuTabIcon, SportTabIcon, SvgUriColored } from '@/shared/ui';
import { TabBarRoutes } from '../routes';
import { CasinoTabStackNavigator } from '../stacks/CasinoTabStackNavigator';
import { GamesStackNavigator } from '../stacks/GamesStackNavigator';
import { MenuStackNavigator } from '../stacks/MenuStackNavigator';
import { SearchStackNavigator } from '../stacks/SearchStackNavigator';
import { HiddenTabButton } from './TabBarButtons';
import { TabWithDebugTrigger } from './TabWithDebugTrigger';

type TabScreen = {
  /** A route of the tab bar, or the id of the item whose list of games has a tab of its own. */
  name: string;
  /** A tab's module loads when it first opens. */
  getComponent: () => ComponentType;
  options: BottomTabNavigationOptions;
  initialParams?: { customSlug: string };
};

/** The stack renders its own header and shows its first screen when the player comes back. */
const stackOptions: BottomTabNavigationOptions = { headerShown: false, popToTopOnBlur: true };

const screenMap: Record<TabBarRoutes, Pick<TabScreen, 'getComponent' | 'options'>> = {
  [TabBarRoutes.Home]: { getComponent: () => HomeScreen, options: {} },
  [TabBarRoutes.Sport]: { getComponent: () => SportScreen, options: {} },
  [TabBarRoutes.Games]: { getComponent: () => GamesStackNavigator, options: stackOptions },
  [TabBarRoutes.Promo]: { getComponent: () => PromoScreen, options: {} },
  [TabBarRoutes.Menu]: {
    getComponent: () => MenuStackNavigator,
    options: { ...stackOptions, tabBarButton: (props) => <TabWithDebugTrigger {...props} /> },
  },
  [TabBarRoutes.Search]: { getComponent: () => SearchStackNavigator, options: {} },
  [TabBarRoutes.Exchange]: { getComponent: () => ExchangeScreen, options: {} },
};

const testIds: Record<TabBarRoutes, string> = {
  [TabBarRoutes.Home]: 'navigation.tabbar.home',
  [TabBarRoutes.Sport]: 'navigation.tabbar.sport',
  [TabBarRoutes.Games]: 'navigation.tabbar.games',
  [TabBarRoutes.Promo]: 'navigation.tabbar.promo',
  [TabBarRoutes.Menu]: 'navigation.tabbar.menu',
  [TabBarRoutes.Search]: 'navigation.tabbar.search',
  [TabBarRoutes.Exchange]: 'navigation.tabbar.exchange',
};

function tabScreen(route: TabBarRoutes, options: BottomTabNavigationOptions): TabScreen {
  const { getComponent, options: own } = screenMap[route];
  return { name: route, getComponent, options: { tabBarButtonTestID: testIds[route], ...options, ...own } };
}

/** Links and other screens lead to every tab, also to those that the bar does not show. */
function withHiddenTabs(screens: TabScreen[]): TabScreen[] {
  const shown = new Set(screens.map(({ name }) => name));
  const hidden = Object.values(TabBarRoutes).filter((route) => !shown.has(route));
  return [
    ...screens,
    ...hidden.map((route) => {
      const screen = tabScreen(route, { tabBarItemStyle: { display: 'none' } });
      return { ...screen, options: { ...screen.options, tabBarButton: HiddenTabButton } };
    }),
  ];
}

type ServerTabs = { items: TabBarItem[]; availableBonusCount: number | null };

/** The tabs from the server. The first item of a route wins; each list of games has its own tab. */
export function createTabScreens({ items, availableBonusCount }: ServerTabs): TabScreen[] {
  const screens = new Map<string, TabScreen>();
  for (const item of items) {
    const route = getTabBarItemRoute(item);
    if (!route) continue;
    const options: BottomTabNavigationOptions = {
      title: item.name,
      tabBarIcon: ({ color }) => <TabIcon icon={item.icon} color={color} />,
      tabBarBadge: (item.showAvailableBonusCount === true && availableBonusCount) || undefined,
    };
    const customSlug = route === TabBarRoutes.Games ? getTabBarItemSlug(item) : undefined;
    const screen = customSlug
      ? {
          name: item.id,
          getComponent: () => CasinoTabStackNavigator,
          options: {
            ...options,
            ...stackOptions,
            tabBarButtonTestID: `navigation.tabbar.casino-tab.${customSlug}`,
          },
          initialParams: { customSlug },
        }
      : tabScreen(route, options);
    if (!screens.has(screen.name)) screens.set(screen.name, screen);
  }
  return withHiddenTabs([...screens.values()]);
}

const TabIcon = ({ icon, color }: { icon: string; color: string }) => (
  <SvgUriColored
    uri={icon}
    stringXml={icon.startsWith('https') ? undefined : icon}
    width={28}
    height={28}
    color={color}
  />
);

/** The tabs until the server's have loaded. */
export function getDefaultTabBarItems(t: TFunction<'navigation'>): TabScreen[] {
  return withHiddenTabs([
    tabScreen(TabBarRoutes.Home, {
      title: t('home'),
      tabBarIcon: ({ color }) => <HomeTabIcon fill={color} />,
    }),
    tabScreen(TabBarRoutes.Sport, {
      title: t('sport'),
      tabBarIcon: ({ color }) => <SportTabIcon fill={color} />,
    }),
    tabScreen(TabBarRoutes.Games, {
      title: t('games'),
      tabBarIcon: ({ color }) => <GamesTabIcon fill={color} />,
    }),
    tabScreen(TabBarRoutes.Menu, {
      title: t('menu'),
      tabBarIcon: ({ color }) => <MenuTabIcon stroke={color} />,
    }),
  ]);
}
