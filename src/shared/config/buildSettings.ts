import Constants from 'expo-constants';
import type { BuildSettings } from './readBuildConfig';

/** The settings that app.config.ts put into this package. */
export const buildSettings: BuildSettings = Constants.expoConfig?.extra?.build ?? {};

/** In development a phone gets its scripts from the developer's machine, where the sandbox runs as well. */
export const isOnWorkbench: boolean = __DEV__;
