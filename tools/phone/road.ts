import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { PREBUILT_FILE, settingsIn } from '../../native/prebuilt';
import builds from '../../src/shared/config/builds.json';
import { SANDBOX_PORT, sandboxSettings } from '../lib/workbench';
import { test as base } from '../lib/world';
import { createPhone, type PackedConfig, type Phone, type System } from './phone';

/** The environment of a release: `BUILD` and all other settings of prebuild. */
type Settings = { BUILD: keyof typeof builds } & Record<string, string>;

/**
 * Packs the settings as a release does: `prebuild` stores its settings, and the native build reads app.config.ts
 * again without them.
 */
export function packConfig(settings: Settings, folder: string): PackedConfig {
  const { theme, country } = builds[settings.BUILD];
  const told = settingsIn({
    ...sandboxSettings({ brand: theme || 'orvane', country }),
    ARDENTIX_IFRAME_HOST: `http://sportsbook.localhost:${SANDBOX_PORT}`,
    DOCUMENTS_URL: `http://localhost:${SANDBOX_PORT}/documents`,
    ...settings,
  });
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, PREBUILT_FILE), JSON.stringify(told));
  execFileSync(process.execPath, ['node_modules/expo-constants/scripts/getAppConfig.js', '.', folder], {
    env: { PATH: process.env.PATH, NODE_ENV: 'production', PREBUILT: folder },
  });
  return JSON.parse(readFileSync(join(folder, 'app.config'), 'utf8'));
}

/** Error reports are on, and what a release without its keys would report is not missing. */
const REPORTING = { SENTRY_DSN: 'https://key@reports.example/1', APPMETRICA_API_KEY: 'key' };

/**
 * `phone` is a phone on which the application starts for the first time. The test fails when the application throws or
 * reports something, when the native side would refuse a call, and when a player sees "Something went wrong".
 */
export const test = base.extend<{ phone: Phone }, { settings: Settings; config: PackedConfig }>({
  settings: [{ BUILD: 'india' }, { option: true, scope: 'worker' }],
  config: [
    async ({ settings }, use, { workerIndex }) =>
      use(packConfig({ ...REPORTING, ...settings }, `dist/phones/package-${workerIndex}`)),
    { scope: 'worker' },
  ],
  phone: async ({ client, config, settings, locale }, use, { project }) => {
    const phone = createPhone({
      system: project.name as System,
      config,
      hasFirebase: 'GOOGLE_SERVICES_JSON' in settings,
      locale: locale ?? 'en-IN',
      client,
    });
    await use(phone);
    phone.stop();
  },
});

/** Signs a demo player in with the form; others are listed in sandbox/README.md. */
export async function signIn({ type, press, part }: Phone, contact = '9876543211') {
  await press('header.signIn.button');
  await type('auth.login.contact.input', contact);
  await type('auth.login.password.input', 'Demo1234');
  await press('auth.login.signIn.button');
  // The casino opens the deposit, and asks him back when he leaves it.
  await press('depositScreen.header.backButton');
  await press('retention-modal.close');
  await part('header.balance.value');
}
