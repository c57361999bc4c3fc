import {
  findFocusedRoute,
  getPathFromState,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { lookUp } from '@/shared/lib/lookUp';
import { type LinkState, navigationRouteConfig } from './linkPaths';
import { GamesStackRoutes, MainStackRoutes } from './routeNames';

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>;
type Screens = Record<string, string | { screens?: Screens }>;

/** The path of the visible screen. A screen without one has the path of the screen below it. */
export function getPathFromNavigationState(state: State): string {
  const linked = linkedPartOf(state, navigationRouteConfig.screens as Screens);
  if (!linked) return '/';
  const { name, params = {} } = findFocusedRoute(linked) ?? {};
  if (name === MainStackRoutes.CustomPage && 'route' in params) return `/page${params.route}`;
  if (name === GamesStackRoutes.Games && 'categorySlug' in params && params.categorySlug)
    return `/casino/category/${params.categorySlug}`;
  return getPathFromState(linked, navigationRouteConfig);
}

function linkedPartOf(state: State, screens: Screens): LinkState | undefined {
  const open = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1).reverse();
  // Other tabs are not below the selected one.
  for (const route of state.type === 'tab' ? open.slice(0, 1) : open) {
    const entry = lookUp(screens, route.name);
    if (entry === undefined) continue;
    const { name, params } = route;
    if (typeof entry === 'string' || !entry.screens || !route.state) return { routes: [{ name, params }] };
    return { routes: [{ name, state: linkedPartOf(route.state, entry.screens) }] };
  }
  return undefined;
}
