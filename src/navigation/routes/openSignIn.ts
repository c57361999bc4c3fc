import { rootNavigationRef } from './rootNavigationRef';
import { AuthStackRoutes, MainStackRoutes } from './routeNames';

/** Leads a visitor from wherever he is to the sign-in. */
export function openSignIn(): void {
  if (rootNavigationRef.isReady())
    rootNavigationRef.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Authorization });
}
