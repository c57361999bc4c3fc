export {
  AppConfig,
  DEFAULT_COUNTRY,
  DEFAULT_CURRENCY,
  getDeeplinkScheme,
  getSiteOrigins,
  isDraxaBrand,
} from './appConfig';
export type { BuildConfig } from './readBuildConfig';
export { siteOriginBehind } from './siteOrigins';
