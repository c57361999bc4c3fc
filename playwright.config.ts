import { defineConfig } from '@playwright/test';
import { ensureChromium } from './tools/lib/chromium';

/**
 * End-to-end tests in a real browser, against the sandbox and the exported application. With the ports of a running
 * `npm start` in APP_PORT and SANDBOX_PORT they use that one instead.
 */
const reuseExistingServer = Boolean(process.env.APP_PORT && process.env.SANDBOX_PORT);
process.env.SANDBOX_PORT ??= '4001';
process.env.APP_PORT ??= '8082';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 3,
  forbidOnly: Boolean(process.env.CI),
  // A busy machine can make a test fail once; a real fault fails twice.
  retries: 1,
  // Tests run side by side, and without a graphics card animations are slow.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: process.env.CI ? 'line' : 'list',
  outputDir: 'dist/e2e',
  use: {
    baseURL: `http://localhost:${process.env.APP_PORT}`,
    launchOptions: { executablePath: ensureChromium() },
    // A button that takes longer than this won't appear.
    actionTimeout: 45_000,
    // Screenshots would take longer than the test itself.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  webServer: [
    { command: 'npx tsx sandbox/index.ts', port: Number(process.env.SANDBOX_PORT), reuseExistingServer },
    { command: 'npx tsx tools/serve.ts dist/web', port: Number(process.env.APP_PORT), reuseExistingServer },
  ],
});
