export { finishLaunchLinks, keepLinks } from './launchLink';
export { navigationLinking } from './navigationLinking';
export { openPostAuthDestination } from './openPostAuthDestination';
