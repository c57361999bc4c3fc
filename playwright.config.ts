import { defineConfig } from '@playwright/test';
import { ensureChromium } from './tools/lib/chromium';

/** The roads that a player walks, in a real browser against the sandbox. They run beside a running "npm start". */
process.env.SANDBOX_PORT ??= '4001';
process.env.APP_PORT ??= '8082';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  retries: 0,
  timeout: 60_000,
  reporter: process.env.CI ? 'line' : 'list',
  outputDir: 'dist/e2e',
  use: {
    baseURL: `http://localhost:${process.env.APP_PORT}`,
    launchOptions: { executablePath: ensureChromium() },
    trace: 'retain-on-failure',
  },
  webServer: [
    { command: 'npx tsx sandbox/index.ts', port: Number(process.env.SANDBOX_PORT) },
    { command: 'npx tsx tools/serve.ts dist/web', port: Number(process.env.APP_PORT) },
  ],
});
