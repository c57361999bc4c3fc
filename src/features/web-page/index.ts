export { useDeeplinkOpener } from './useDeeplinkOpener';
export { WebPageScreen } from './WebPageScreen';
