import { rootNavigationRef } from './rootNavigationRef';
import { AuthStackRoutes, MainStackRoutes } from './routeNames';

/** Opens the sign-in from any screen. */
export function openSignIn(): void {
  if (rootNavigationRef.isReady())
    rootNavigationRef.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Authorization });
}
