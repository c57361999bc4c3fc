import { defineConfig } from '@playwright/test';

const reuseExistingServer = Boolean(process.env.SANDBOX_PORT);
process.env.SANDBOX_PORT ??= '4002';

/** The roads that a player walks on a phone: the application's phone bundles, in the engine that engine.ts makes. */
export default defineConfig({
  testDir: 'roads',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  timeout: 240_000,
  reporter: process.env.CI ? 'line' : 'list',
  outputDir: '../../dist/phones/results',
  use: { locale: 'en-IN' },
  projects: [{ name: 'android' }, { name: 'ios' }],
  webServer: {
    command: 'npx tsx sandbox/index.ts',
    cwd: '../..',
    port: Number(process.env.SANDBOX_PORT),
    reuseExistingServer,
  },
});
