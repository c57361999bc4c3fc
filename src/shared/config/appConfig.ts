import { buildSettings, isOnWorkbench } from './buildSettings';
import { deeplinkSchemeOf, defaultCountryOf, defaultCurrencyOf, readBuildConfig } from './readBuildConfig';
import { siteOriginsOf } from './siteOrigins';

/** The build configuration. Read it by key; never write it. */
export const AppConfig = readBuildConfig(buildSettings, isOnWorkbench);

export const DEFAULT_COUNTRY = defaultCountryOf(AppConfig);

export const DEFAULT_CURRENCY = defaultCurrencyOf(AppConfig);

export const getDeeplinkScheme = (): string => deeplinkSchemeOf(AppConfig.THEME);

export const isDraxaBrand = (): boolean => AppConfig.THEME === 'draxa';

/** The brand's public sites: their links open in the application, and payment pages return to them. */
export const getSiteOrigins = (): string[] => siteOriginsOf(AppConfig);
