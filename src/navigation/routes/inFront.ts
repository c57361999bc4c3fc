import type { NavigationState, PartialState } from '@react-navigation/native';
import { rootNavigationRef } from './rootNavigationRef';
import { MainStackRoutes } from './routeNames';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

const focusedRoute = ({ routes, index = routes.length - 1 }: State): Route | undefined => routes[index];

const getRootState = (): State | undefined =>
  rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;

/** Whether the player sees this screen, or one inside it. Undefined before the first screen. */
export function isInFront(routeKey: string): boolean | undefined {
  const root = getRootState();
  if (!root) return undefined;
  for (let route = focusedRoute(root); route; route = route.state && focusedRoute(route.state)) {
    if (route.key === routeKey) return true;
  }
  return false;
}

/** Whether somebody is signing in or registering. */
export const isSignInOpen = (): boolean =>
  !!getRootState()?.routes.some(({ name }) => name === MainStackRoutes.Auth);

/** What the player sees, apart from the sign-in, which closes by itself. */
function getPlace(): { key?: string; isFirstOfTab: boolean } {
  const root = getRootState();
  let route = root?.routes.filter(({ name }) => name !== MainStackRoutes.Auth).at(-1);
  const isOnTabs = route?.name === MainStackRoutes.TabBar;
  let depth = 0;
  while (route?.state) {
    if (route.state.type === 'stack') depth += route.state.index ?? 0;
    route = focusedRoute(route.state);
  }
  return { key: route?.key, isFirstOfTab: isOnTabs && depth === 0 };
}

/**
 * Call it before waiting for something that belongs to no screen and will open one. The returned function is false
 * once the player has opened something else, a game or a form: then leave him there. Another tab is no obstacle.
 */
export function rememberPlace(): () => boolean {
  const { key } = getPlace();
  return () => {
    const place = getPlace();
    return place.isFirstOfTab || place.key === key;
  };
}
