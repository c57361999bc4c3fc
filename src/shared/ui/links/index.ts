export { followLink, openAppLink, openExternalUrl } from './openLinks';
export { TextLink } from './TextLink';
export { usePageLinks } from './usePageLinks';
