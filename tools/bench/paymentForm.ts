/**
 * Payment forms at a fourth of this machine's speed: the script that one letter costs in a form of 15 fields, the work from
 * the press until a list of 1,800 banks can be read, and the script between the arrival of a deposit's methods and its
 * form. Measure the exported application on a quiet machine, at APP_PORT, with the sandbox beside it:
 * `npx expo export --platform web --output-dir dist/web && npx tsx tools/serve.ts`, then `npx tsx tools/bench/paymentForm.ts`.
 */
import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { newAppContext, openApp } from '../lib/appPage';
import { ensureChromium } from '../lib/chromium';
import { APP_PORT } from '../lib/workbench';

const SLOWDOWN = 4;
const LETTER_MS = 16;
const LIST_MS = 200;
const DEPOSIT_MS = 300;

type Opened = { page: Page; session: CDPSession };

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** The page's own working time in milliseconds, without other work on the machine and ours. */
async function readWork(browser: CDPSession): Promise<{ script: number; all: number }> {
  const { metrics } = await browser.send('Performance.getMetrics');
  const read = (part: string) => (metrics.find(({ name }) => name === `${part}Duration`)?.value ?? 0) * 1000;
  return { script: read('Script'), all: read('Task') - read('DevToolsCommand') };
}

async function timeLetters({ page, session }: Opened): Promise<number[]> {
  const times: number[] = [];
  await page.getByTestId('payment.field.city').click();
  for (const letter of 'San Miguel de Tucuman') {
    const { script } = await readWork(session);
    await page.keyboard.press(letter === ' ' ? 'Space' : letter);
    // Includes the validation and rendering that the letter causes.
    await page.waitForTimeout(100);
    times.push((await readWork(session)).script - script);
  }
  return times;
}

/** Script, layout and painting together, from the press until the first banks are visible. */
async function timeOpenings({ page, session }: Opened): Promise<number[]> {
  const times: number[] = [];
  for (let opening = 0; opening < 7; opening++) {
    const { all } = await readWork(session);
    await page.getByTestId('gallery.banks').evaluate(async (field) => {
      (field as HTMLElement).click();
      while (!document.querySelector('[data-testid="gallery.banks.modal.item.bank-0"]'))
        await new Promise(requestAnimationFrame);
      // Once that frame is painted.
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    });
    times.push((await readWork(session)).all - all);
    await page.getByTestId('gallery.banks.modal.item.bank-0').click();
    await page.getByTestId('gallery.banks.modal').waitFor({ state: 'detached' });
  }
  return times;
}

/** Script time from the last answer that the deposit waits for, its methods, until its amount can be typed. */
async function timeDeposits(browser: Browser): Promise<number[]> {
  const times: number[] = [];
  for (let opening = 0; opening < 5; opening++) {
    const context = await newAppContext(browser, {
      origin: `http://localhost:${APP_PORT}`,
      client: `bench-${Date.now()}`,
      player: 'player@demo.test',
    });
    let answer = () => {};
    const isAwaited = new Promise<void>((resolve) => {
      answer = resolve;
    });
    await context.route('**/graphql*', async (route) => {
      if (route.request().postData()?.includes('"DepositPaymentMethods"')) await isAwaited;
      await route.continue();
    });
    const page = await openApp(context, 'deposit');
    const session = await context.newCDPSession(page);
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    await page.getByTestId('depositScreen.header').waitFor();
    await page.waitForTimeout(5_000);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    const { script } = await readWork(session);
    answer();
    await page.getByTestId('deposit.amount').waitFor();
    times.push((await readWork(session)).script - script);
    await context.close();
  }
  return times;
}

async function main() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const context = await newAppContext(browser, { origin: `http://localhost:${APP_PORT}` });
  const open = async (link: string) => {
    const page = await openApp(context, link);
    const session = await context.newCDPSession(page);
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    await page.getByTestId('payment.submit').first().waitFor();
    await page.waitForLoadState('networkidle');
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    return { page, session };
  };
  const form = await open('gallery/payment-form');
  const letters = await timeLetters(form);
  const list = await open('gallery/payment-fields');

  const results = [
    { name: 'one letter, script', limit: LETTER_MS, times: letters },
    { name: 'opening 1,800 banks', limit: LIST_MS, times: await timeOpenings(list) },
    {
      name: 'a deposit whose methods have come, script',
      limit: DEPOSIT_MS,
      times: await timeDeposits(browser),
    },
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
