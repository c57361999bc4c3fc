/**
 * The home on a phone with a fourth of this CPU's speed: `npm run bench:home`. Measures the exported browser build: how
 * much later the first text of a full home stands at a second start than that of a home with one section, and the longest
 * task while a home of 40 sections scrolls. Then the phones' bundle: how much script stands before the first section; see
 * phoneStart.ts. `npm test -- browser phones` makes both. On a busy machine the limits say nothing; `STARTS` and `SLOWER`
 * make a quicker or easier measurement.
 */
import { execFileSync } from 'node:child_process';
import type { Browser, BrowserContext, Page } from '@playwright/test';
import { median, newPhone, runBench, SLOWER } from '../lib/bench';

const STARTS = Number(process.env.STARTS ?? 10);
const LIMITS = { start: 1.2, taskMs: 100, firstScript: 40, secondScript: 27 };

async function newHomePhone(browser: Browser, situation: string): Promise<BrowserContext> {
  const context = await newPhone(browser, situation);
  // The page itself notes when the first text is there: polling from outside would slow it down.
  await context.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-testid="home-screen.cms"]')?.textContent) return;
      observer.disconnect();
      requestAnimationFrame(() => Object.assign(globalThis, { firstText: performance.now() }));
    }).observe(document, { childList: true, subtree: true, characterData: true });
  });
  return context;
}

async function openHome(context: BrowserContext): Promise<{ page: Page; firstText: number }> {
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto('/');
  const firstText = await page.waitForFunction(() => (globalThis as { firstText?: number }).firstText);
  return { page, firstText: Number(await firstText.jsonValue()) };
}

/** Until the answers are there and stored. */
const SETTLE_MS = 5_000;

async function measureStarts(browser: Browser): Promise<number> {
  const homes = await Promise.all(
    ['short-home', ''].map(async (situation) => {
      const context = await newHomePhone(browser, situation);
      const { page } = await openHome(context);
      await page.waitForTimeout(SETTLE_MS);
      await page.close();
      return { context, times: [] as number[] };
    }),
  );
  // Alternating, so that other work on the machine slows both.
  for (let run = 0; run < STARTS; run++) {
    for (const { context, times } of homes) {
      const { page, firstText } = await openHome(context);
      times.push(firstText);
      await page.close();
    }
  }
  const [short = 0, full = 0] = homes.map(({ times }) => median(times));
  console.log(`first text: ${short.toFixed(0)} ms with one section, ${full.toFixed(0)} ms with all`);
  return full / short;
}

/** Runs in the page. Scrolls like a reader and returns how long the page was blocked each time. */
async function scroll(): Promise<number[]> {
  const list = document.querySelector('[data-testid="home-screen.cms"]');
  if (!list) throw new Error('The home is not there');
  const tasks: number[] = [];
  new PerformanceObserver((entries) => {
    tasks.push(...entries.getEntries().map(({ duration }) => duration));
  }).observe({ type: 'longtask' });
  for (let last = -1; list.scrollTop !== last; ) {
    last = list.scrollTop;
    list.scrollTop += 300;
    await new Promise((resolve) => setTimeout(resolve, 250));
  }
  return tasks.sort((a, b) => b - a);
}

async function measureScrolling(browser: Browser): Promise<number> {
  const { page } = await openHome(await newHomePhone(browser, 'long-home'));
  await page.waitForTimeout(SETTLE_MS);
  const tasks = await page.evaluate(scroll);
  console.log(
    `longest tasks: ${tasks
      .slice(0, 8)
      .map((ms) => `${ms.toFixed(0)} ms`)
      .join(', ')}`,
  );
  return tasks[0] ?? 0;
}

function measureScript(): { first: number; second: number } {
  const flags = ['--no-opt', '--no-sparkplug', '--expose-gc', '--import', 'tsx'];
  const told = execFileSync(process.execPath, [...flags, 'tools/bench/phoneStart.ts'], { encoding: 'utf8' });
  const script = JSON.parse(told);
  console.log(
    `script before the first section: ${script.first.toFixed(1)} units at a first start, ${script.second.toFixed(1)} at a second`,
  );
  return script;
}

void runBench(async (browser) => {
  const lateness = await measureStarts(browser);
  const taskMs = await measureScrolling(browser);
  const script = measureScript();
  console.log(`the full home stands ${lateness.toFixed(2)} times as late`);
  if (lateness > LIMITS.start) throw new Error(`The first text may stand ${LIMITS.start} times as late`);
  if (taskMs > LIMITS.taskMs) throw new Error(`A task may take ${LIMITS.taskMs} ms`);
  if (script.first > LIMITS.firstScript || script.second > LIMITS.secondScript)
    throw new Error(`The script may take ${LIMITS.firstScript} and ${LIMITS.secondScript} units`);
});
