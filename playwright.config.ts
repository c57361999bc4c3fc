import { defineConfig } from '@playwright/test';
import { ensureChromium } from './tools/lib/chromium';

/**
 * The roads that a player walks, in a real browser against the sandbox and the exported application. With the ports of
 * a running "npm start" in APP_PORT and SANDBOX_PORT they walk through that one instead.
 */
const reuseExistingServer = Boolean(process.env.APP_PORT && process.env.SANDBOX_PORT);
process.env.SANDBOX_PORT ??= '4001';
process.env.APP_PORT ??= '8082';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 3,
  forbidOnly: Boolean(process.env.CI),
  // A browser that starves on a busy machine gets a second chance; what is broken fails twice.
  retries: 1,
  // The roads share the machine's processors, and without a graphics card every animation costs them time.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: process.env.CI ? 'line' : 'list',
  outputDir: 'dist/e2e',
  use: {
    baseURL: `http://localhost:${process.env.APP_PORT}`,
    launchOptions: { executablePath: ensureChromium() },
    // Whoever waits longer for a button has lost his way.
    actionTimeout: 45_000,
    // Its pictures would cost more than the road itself.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  webServer: [
    { command: 'npx tsx sandbox/index.ts', port: Number(process.env.SANDBOX_PORT), reuseExistingServer },
    { command: 'npx tsx tools/serve.ts dist/web', port: Number(process.env.APP_PORT), reuseExistingServer },
  ],
});
