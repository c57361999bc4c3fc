import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { APP_SETTINGS, PACKAGE_SETTINGS, type SettingName } from '../src/shared/config/settings';

/** What prebuild.json keeps. */
const SETTINGS = [...PACKAGE_SETTINGS, ...Object.keys(APP_SETTINGS)];

/** Written into android/ and ios/. */
export const PREBUILT_FILE = 'prebuild.json';

type ProcessEnvironment = Readonly<Record<string, string | undefined>>;
/** Names the settings that there are, so that another one does not compile. */
export type Environment = { readonly [Name in SettingName | 'SANDBOX_PORT']?: string };

export const settingsIn = (env: ProcessEnvironment): Environment =>
  Object.fromEntries(SETTINGS.flatMap((name) => (env[name] ? [[name, env[name]]] : [])));

/**
 * Builds use the settings that `prebuild` was given. Gradle and Xcode read app.config.ts again and name their native
 * folder in PREBUILT: the settings stored there apply, and different ones in the environment stop the build.
 */
export function readSettings(env: ProcessEnvironment): Environment {
  if (!env.PREBUILT) return env;
  const told = JSON.parse(readFileSync(join(__dirname, '..', env.PREBUILT, PREBUILT_FILE), 'utf8'));
  const others = Object.entries(settingsIn(env)).filter(([name, value]) => value !== told[name]);
  if (others.length > 0) {
    const names = others.map(([name]) => name).join(', ');
    throw new Error(
      `prebuild was told otherwise or nothing about ${names}: run it again with the same settings`,
    );
  }
  return { ...env, ...told };
}
