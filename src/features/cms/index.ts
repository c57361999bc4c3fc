import { followSession } from '@/shared/session';
import { outdateStoredAnswers } from './page/useStoredQueryUpkeep';

// Another player may be shown another page.
followSession({ onSignedIn: outdateStoredAnswers, onEnded: outdateStoredAnswers });

export { MiniBonusesList, MiniBonusesPlaceholder } from './bonuses/MiniBonusesList';
export { PromoList } from './bonuses/PromoList';
export { CustomPageScreen } from './custom-page/CustomPageScreen';
export { AppFooter } from './footer/AppFooter';
export {
  CMS_HOME_ROUTE,
  CMS_LOBBY_ROUTE,
  forgetCmsPage,
  refreshCmsPage,
} from './page/cmsPageCache';
export { type CmsPageLayout, useCmsPageLayout } from './page/useCmsPageLayout';
export { CmsPageSections } from './sections/CmsPageSections';
export { hydrateCmsPageWithSections } from './sections/hydrateCmsPageWithSections';
export { PageList } from './sections/PageList';
export { preloadCmsPage, useIsCmsPageComing } from './sections/preloadCmsPage';
export { persistCmsPage } from './sections/sectionCache';
export { Ticker } from './ticker/Ticker';
