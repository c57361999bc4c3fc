export {
  CMS_HOME_ROUTE,
  CMS_LOBBY_ROUTE,
} from './page/cmsPageCache';
export { useReturnCount } from './page/onReturn';
export { type CmsPageLayout, useCmsPageLayout } from './page/useCmsPageLayout';
export { CmsPageSections } from './sections/CmsPageSections';
export { hydrateCmsPageWithSections } from './sections/hydrateCmsPageWithSections';
