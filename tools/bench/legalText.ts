/**
 * Time from the press that opens a legal text of 50 KB until its first screenful and its end can be read, in the browser:
 * `npx tsx tools/bench/legalText.ts` while the application runs at APP_PORT. Fails above the limit.
 */
import { chromium } from '@playwright/test';
import { newAppContext, openApp } from '../lib/appPage';
import { ensureChromium } from '../lib/chromium';
import { APP_PORT } from '../lib/workbench';

const LIMIT_MS = 500;
const OPENINGS = 5;

async function main() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const context = await newAppContext(browser, { origin: `http://localhost:${APP_PORT}` });
  const page = await openApp(context, 'gallery');

  const openings: number[][] = [];
  for (let opening = 0; opening < OPENINGS; opening++) {
    openings.push(
      await page.getByTestId('gallery.kit-legal').evaluate(async (link) => {
        const start = performance.now();
        const times: number[] = [];
        (link as HTMLElement).click();
        for (const words of ['1. ', '110. ']) {
          while (!document.querySelector('[data-testid="kit.legal"]')?.textContent?.includes(words))
            await new Promise(requestAnimationFrame);
          // Once that frame is painted.
          await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
          times.push(performance.now() - start);
        }
        return times;
      }),
    );
    await page.getByTestId('gallery.back').click();
  }
  await browser.close();

  for (const [first = 0, whole = 0] of openings) {
    console.log(`first screenful ${first.toFixed()} ms, whole text ${whole.toFixed()} ms`);
    if (first > LIMIT_MS) process.exitCode = 1;
  }
  if (process.exitCode) console.error(`An opening takes longer than ${LIMIT_MS} ms`);
}

void main();
