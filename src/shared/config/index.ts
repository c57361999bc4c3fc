export { AppConfig, DEFAULT_CURRENCY, getDeeplinkScheme, isDraxaBrand } from './appConfig';
export type { BuildConfig } from './readBuildConfig';
