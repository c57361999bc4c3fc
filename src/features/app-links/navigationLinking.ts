import { CommonActions, getActionFromState, type LinkingOptions } from '@react-navigation/native';
import { useAuth } from '@/entities/session';
import {
  getAuthScreenState,
  getNavigationStateFromPath,
  getPathFromNavigationState,
  type LinkState,
  type MainStackParamList,
  MainStackRoutes,
  navigationRouteConfig,
} from '@/navigation/routes';
import { getOwnLinkPrefixes, isOwnLink } from '@/shared/lib/ownLinks';
import { followLinks, getLaunchLink } from './launchLink';
import { asksForSignIn, isEmailVerificationLink, readLinkPath } from './linkGuard';
import { webUrlToDeeplinkPath } from './siteLinks';

/** The screens that an accepted link opens for the player as he is now; nothing leaves him where he is. */
export function customGetStateFromPath(path: string): LinkState | undefined {
  const received = readLinkPath(path);
  if (received === undefined) return undefined;
  const { isAuth, ready } = useAuth.getState();

  if (isEmailVerificationLink(received)) {
    const state = getNavigationStateFromPath(received);
    // The confirmation waits beneath the sign-in. A navigator that knows no sign-in leaves it out.
    return isAuth || !state ? state : { routes: [...state.routes, ...getAuthScreenState().routes.slice(1)] };
  }
  // At a cold start it is not known yet whether a player is signed in: the link is checked again later.
  if (ready && !isAuth && asksForSignIn(received)) return getAuthScreenState();

  const state = getNavigationStateFromPath(webUrlToDeeplinkPath(received));
  return isAuth && state?.routes.at(-1)?.name === MainStackRoutes.Auth ? undefined : state;
}

/** The library keeps one screen beneath the target, and not what stands in it. */
const getActionFromLinkState = (state: LinkState) =>
  state.routes.slice(0, -1).some((route) => route.state)
    ? CommonActions.reset(state)
    : getActionFromState(state, navigationRouteConfig);

export const navigationLinking: LinkingOptions<MainStackParamList> = {
  prefixes: getOwnLinkPrefixes(),
  filter: isOwnLink,
  config: navigationRouteConfig,
  getInitialURL: getLaunchLink,
  subscribe: followLinks,
  getStateFromPath: customGetStateFromPath,
  getActionFromState: getActionFromLinkState,
  getPathFromState: getPathFromNavigationState,
};
