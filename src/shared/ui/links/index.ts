export { followLink, openAppLink, openExternalUrl } from './openLinks';
export { TextLink } from './TextLink';
