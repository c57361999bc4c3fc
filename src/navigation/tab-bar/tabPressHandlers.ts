import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useAuth } from '@/entities/session';
import { lookUp } from '@/shared/lib/lookUp';
import {
  GamesStackRoutes,
  MenuStackRoutes,
  openSignIn,
  type TabBarParamList,
  TabBarRoutes,
  usePendingLaunchStore,
} from '../routes';

type Navigation = Pick<BottomTabNavigationProp<TabBarParamList>, 'navigate'>;
type TabPress = { preventDefault(): void };

/** What a press on a tab does, instead of showing the tab as it was left. */
const tabPressHandlers: Partial<Record<TabBarRoutes, (event: TabPress, navigation: Navigation) => void>> = {
  [TabBarRoutes.Sport](event, navigation) {
    event.preventDefault();
    navigation.navigate(TabBarRoutes.Sport, { url: undefined });
  },
  [TabBarRoutes.Games](event, navigation) {
    event.preventDefault();
    const params = { customSlug: undefined, customTitle: undefined };
    navigation.navigate(TabBarRoutes.Games, { screen: GamesStackRoutes.Games, params });
  },
  [TabBarRoutes.Menu](event, navigation) {
    event.preventDefault();
    navigation.navigate(TabBarRoutes.Menu, { screen: MenuStackRoutes.Menu });
  },
  [TabBarRoutes.Exchange](event) {
    if (useAuth.getState().isAuth) return;
    event.preventDefault();
    usePendingLaunchStore.getState().setPendingExchange();
    openSignIn();
  },
};

/** The listeners of a tab; a tab of another name has none. */
export function tabListeners(name: string) {
  const handlePress = lookUp(tabPressHandlers, name);
  if (!handlePress) return undefined;
  return ({ navigation }: { navigation: Navigation }) => ({
    tabPress: (event: TabPress) => handlePress(event, navigation),
  });
}
