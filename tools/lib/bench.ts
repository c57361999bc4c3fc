import { type Browser, type BrowserContext, chromium } from '@playwright/test';
import { newAppContext } from './appPage';
import { ensureChromium } from './chromium';
import { isListening, start, stopAll, waitForPort } from './processes';
import { APP_PORT, SANDBOX_PORT, startSandbox } from './workbench';

/** How many times slower than this CPU the simulated phone is. */
export const SLOWER = Number(process.env.SLOWER ?? 4);

export const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

/** A phone on which the application has never run. */
export async function newPhone(browser: Browser, situation: string): Promise<BrowserContext> {
  const context = await newAppContext(browser, {
    origin: `http://localhost:${APP_PORT}`,
    client: `bench-${Math.random()}`,
    situation,
  });
  // The compiler of these tools adds calls of a helper that the page lacks.
  await context.addInitScript('globalThis.__name = (value) => value');
  return context;
}

/** Serves the exported browser build with the sandbox, runs `measure`, and exits: with 1 if it fails. */
export async function runBench(measure: (browser: Browser) => Promise<void>): Promise<never> {
  try {
    if (!(await isListening(SANDBOX_PORT))) await startSandbox();
    if (!(await isListening(APP_PORT)))
      await waitForPort(APP_PORT, start('npx', ['tsx', 'tools/serve.ts', 'dist/web', String(APP_PORT)]));
    const browser = await chromium.launch({ executablePath: ensureChromium() });
    await measure(browser);
    await browser.close();
  } catch (failure) {
    console.error(failure instanceof Error ? failure.message : failure);
    process.exitCode = 1;
  }
  stopAll();
  process.exit();
}
