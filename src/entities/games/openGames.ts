import {
  GamesStackRoutes,
  MainStackRoutes,
  rootNavigationRef,
  type TabBarParamList,
  TabBarRoutes,
} from '@/navigation/routes';

type GamesScreen = TabBarParamList[typeof TabBarRoutes.Games];

/** Opens a screen of the casino from anywhere. What covers the tabs closes, and the lobby is the screen below. */
function openInGamesTab(params: GamesScreen): void {
  if (rootNavigationRef.isReady())
    rootNavigationRef.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Games, params });
}

export const openProvider = (providerName: string): void =>
  openInGamesTab({ screen: GamesStackRoutes.Provider, params: { providerName }, initial: false });

export const openGamePage = (slug: string): void =>
  openInGamesTab({ screen: GamesStackRoutes.GameScreen, params: { slug }, initial: false });

type Category = { slug: string; title?: string | null; iconUrl?: string | null };

/** Shows all games of a category in the lobby. */
export const openCategory = ({ slug, title, iconUrl }: Category): void =>
  openInGamesTab({
    screen: GamesStackRoutes.Games,
    params: { categorySlug: slug, customTitle: title ?? '', categoryIconUrl: iconUrl ?? undefined },
  });
