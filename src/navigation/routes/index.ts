export { isInFront, isSignInOpen, rememberPlace } from './inFront';
export {
  getAuthScreenState,
  getCustomPageRoute,
  getFirstMeaningfulPathSegment,
  getLinkPieces,
  getNavigationStateFromPath,
  isExchangeLink,
  type LinkState,
  navigationRouteConfig,
  normalizeNavigationPath,
  parseEmailVerificationLinkingPath,
} from './linkPaths';
export { openSignIn } from './openSignIn';
export { profileScreenParams } from './profileScreenParams';
export { rootNavigationRef } from './rootNavigationRef';
export {
  AuthStackRoutes,
  CasinoTabStackRoutes,
  DepositStackRoutes,
  GamesStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  PersonalAreaStackRoutes,
  ProfileStackRoutes,
  SearchStackRoutes,
  TabBarRoutes,
} from './routeNames';
export type {
  AuthStackParamList,
  CasinoTabStackParamList,
  DepositStackParamList,
  GamesStackParamList,
  MainStackParamList,
  MenuStackParamList,
  PersonalAreaStackParamList,
  ProfileStackParamList,
  SearchStackParamList,
  TabBarParamList,
} from './routeParams';
export { getPathFromNavigationState } from './screenAddress';
export { useGoBack } from './useGoBack';
export { usePendingLaunchStore } from './usePendingLaunchStore';
