export { WebPageView } from './WebPageView';
