/**
 * A payment form at a fourth of this machine's speed: the script that one letter costs in a form of 15 fields, and the time
 * from the press until a list of 1,800 banks can be read. Measure the exported application, at APP_PORT:
 * `npx expo export --platform web --output-dir dist/web && npx tsx tools/serve.ts`, then `npx tsx tools/bench/paymentForm.ts`.
 */
import { type CDPSession, chromium, type Page } from '@playwright/test';
import { newAppContext, openApp } from '../lib/appPage';
import { ensureChromium } from '../lib/chromium';
import { APP_PORT } from '../lib/workbench';

const SLOWDOWN = 4;
const LETTER_MS = 16;
const LIST_MS = 200;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

async function timeLetters(page: Page, browser: CDPSession): Promise<number[]> {
  const scriptMs = async () => {
    const { metrics } = await browser.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0) * 1000;
  };
  const times: number[] = [];
  await page.getByTestId('payment.field.city').click();
  for (const letter of 'San Miguel de Tucuman') {
    const before = await scriptMs();
    await page.keyboard.press(letter === ' ' ? 'Space' : letter);
    // Checks and drawings that the letter has set off belong to it.
    await page.waitForTimeout(100);
    times.push((await scriptMs()) - before);
  }
  return times;
}

async function timeOpenings(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (let opening = 0; opening < 7; opening++) {
    times.push(
      await page.getByTestId('gallery.banks').evaluate(async (field) => {
        const start = performance.now();
        (field as HTMLElement).click();
        while (!document.querySelector('[data-testid="gallery.banks.modal.item.bank-0"]'))
          await new Promise(requestAnimationFrame);
        // Once that frame is painted.
        await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
        return performance.now() - start;
      }),
    );
    await page.getByTestId('gallery.banks.modal.item.bank-0').click();
    await page.getByTestId('gallery.banks.modal').waitFor({ state: 'detached' });
  }
  return times;
}

async function main() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const context = await newAppContext(browser, { origin: `http://localhost:${APP_PORT}` });
  const open = async (link: string) => {
    const page = await openApp(context, link);
    const session = await context.newCDPSession(page);
    // The page's own time: other work on the machine does not count.
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    await page.getByTestId('payment.submit').first().waitFor();
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    return { page, session };
  };
  const form = await open('gallery/payment-form');
  const letters = await timeLetters(form.page, form.session);
  const list = await open('gallery/payment-fields');

  const results = [
    { name: 'one letter, script', limit: LETTER_MS, times: letters },
    { name: 'opening 1,800 banks', limit: LIST_MS, times: await timeOpenings(list.page) },
  ];
  await browser.close();

  for (const { name, limit, times } of results) {
    console.log(
      `${name}: median ${median(times).toFixed(1)} ms, longest ${Math.max(...times).toFixed(1)} ms (limit ${limit})`,
    );
    if (median(times) > limit) process.exitCode = 1;
  }
}

void main();
