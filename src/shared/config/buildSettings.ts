import Constants from 'expo-constants';
import type { BuildSettings } from './readBuildConfig';

/** The settings that app.config.ts put into this package. */
export const buildSettings: BuildSettings = Constants.expoConfig?.extra?.build ?? {};

/** A phone whose scripts come from the developer's machine finds the sandbox there as well. */
export const isOnWorkbench: boolean = __DEV__;
