export { finishLaunchLinks, keepLinksForLaunch } from './launchLink';
export { navigationLinking } from './navigationLinking';
export { openPostAuthDestination } from './openPostAuthDestination';
