import { buildSettings } from './buildSettings';
import { deeplinkSchemeOf, defaultCurrencyOf, readBuildConfig } from './readBuildConfig';

/** The build configuration: read by key anywhere, never written. */
export const AppConfig = readBuildConfig(buildSettings);

export const DEFAULT_CURRENCY = defaultCurrencyOf(AppConfig);

export const getDeeplinkScheme = (): string => deeplinkSchemeOf(AppConfig.THEME);

export const isDraxaBrand = (): boolean => AppConfig.THEME === 'draxa';
