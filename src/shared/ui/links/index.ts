export { openAppLink, openExternalUrl } from './openLinks';
