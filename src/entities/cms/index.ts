export { CmsCustomPageDocument, CmsPageDocument } from './api/pages.federated';
export { parseBackgroundGradient } from './backgroundGradient';
export type { CmsPage, CmsSection } from './cmsSection';
export {
  CATEGORY_DISPLAY_METHOD_OPTIONS,
  CategoryDisplayMethod,
  DISPLAY_METHOD,
  type DisplayMethod,
  getCategoryDisplayRows,
  normalizeCategoryDisplayMethod,
  normalizeDisplayMethod,
} from './displayMethod';
export {
  CmsDevice,
  DEFAULT_SECTION_DISPLAY_ON,
  hasSectionDisplayPlatform,
  hasTickerDisplayPlatform,
  isMobileAppDevice,
  isSectionAvailable,
  isSectionPublished,
  isSectionVisibleForDevice,
  isTickerSectionVisibleForDevice,
  SECTION_PUBLICATION_END_ERROR,
  TICKER_DEFAULT_BACKGROUND_COLOR,
  TICKER_DEFAULT_TEXT_COLOR,
  TICKER_TEXT_MAX_LENGTH,
  type TickerSection,
  validateSectionPublicationEnd,
} from './publication';
export { ALLOWED_RESERVED_ROUTES, isReservedRoute, RESERVED_ROOT_SEGMENTS } from './reservedRoutes';
export { CMS_SECTION_ESTIMATED_SIZES } from './sectionSizes';
export {
  ALL_SECTION_TYPE_OPTIONS,
  getSectionLabel,
  MOBILE_APP_CUSTOM_BLOCK_OPTION,
  SECTION_TYPE_OPTIONS,
  SectionType,
} from './sectionType';
export { WINNERS_TABLE_MODE_OPTIONS, WinnersTableMode } from './winnersTableMode';
