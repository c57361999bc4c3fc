export { getSiteHosts } from './getSiteHosts';
export { getLaunchLink, guardLaunchLink } from './launchLink';
export { PROTECTED_PATH } from './linkGuard';
export { navigationLinking } from './navigationLinking';
export { openPostAuthDestination } from './openPostAuthDestination';
export { getDeeplinkPathFromUrl } from './siteLinks';
