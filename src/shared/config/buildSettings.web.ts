import Constants from 'expo-constants';
import type { BuildSettings } from './readBuildConfig';

/**
 * In a browser, which is for development only, a page may override the build's settings, so that one bundle can show
 * every brand and market.
 */
const ofPage = (globalThis as { __BUILD_SETTINGS__?: BuildSettings }).__BUILD_SETTINGS__;

export const buildSettings: BuildSettings = { ...Constants.expoConfig?.extra?.build, ...ofPage };

export const isOnWorkbench = true;
