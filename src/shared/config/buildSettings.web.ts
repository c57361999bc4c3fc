import Constants from 'expo-constants';
import type { BuildSettings } from './readBuildConfig';

/**
 * In a browser, the workbench, a page may lay its own settings over the build's:
 * one bundle then shows every brand and market.
 */
const ofPage = (globalThis as { __BUILD_SETTINGS__?: BuildSettings }).__BUILD_SETTINGS__;

export const buildSettings: BuildSettings = { ...Constants.expoConfig?.extra?.build, ...ofPage };

export const isOnWorkbench = true;
