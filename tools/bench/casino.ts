/**
 * Measures the lobby of a casino with 3,000 games on a phone with a fourth of this CPU's speed: `npm run
 * bench:casino`. Uses the exported browser build (`npm test -- browser` makes it) and fails above the limits.
 * `STARTS`, `RIDES` and `SLOWER` make it quicker or easier; on a busy machine the limits mean nothing.
 */
import type { Browser, BrowserContext, CDPSession, Page } from '@playwright/test';
import { median, newPhone, runBench, SLOWER } from '../lib/bench';

const STARTS = Number(process.env.STARTS ?? 5);
const POINTS_PER_SECOND = 3000;
const RIDES = Number(process.env.RIDES ?? 3);
const LIMITS = { start: 1.3, emptyMs: 100, heap: 1.1 };

type Lobby = { context: BrowserContext; page: Page; cdp: CDPSession; firstTile: number };

async function openLobby(browser: Browser, situation: string): Promise<Lobby> {
  const context = await newPhone(browser, situation);
  // The page itself notes when the first tile is there: polling from outside would slow it down.
  await context.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-testid^="game-card."]')) return;
      observer.disconnect();
      requestAnimationFrame(() => Object.assign(globalThis, { firstTile: performance.now() }));
    }).observe(document, { childList: true, subtree: true });
  });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto('/casino');
  const firstTile = await page.waitForFunction(() => (globalThis as { firstTile?: number }).firstTile);
  return { context, page, cdp, firstTile: Number(await firstTile.jsonValue()) };
}

async function measureStarts(browser: Browser) {
  const times: Record<string, number[]> = { 'plain-lobby': [], 'plain-lobby,large': [] };
  // Alternating, so that other work on the machine slows both.
  for (let run = 0; run < STARTS; run++) {
    for (const [situation, all] of Object.entries(times)) {
      const { context, firstTile } = await openLobby(browser, situation);
      all.push(firstTile);
      await context.close();
    }
  }
  const [small = 0, big = 0] = Object.values(times).map(median);
  console.log(`first tile: ${small.toFixed(0)} ms with 300 games, ${big.toFixed(0)} ms with 3,000`);
  return big / small;
}

/**
 * Runs in the page. Scrolls the list from one end to the other and returns the longest time without a visible game.
 */
async function ride([speed, down]: [number, boolean]): Promise<number> {
  const list = document.querySelector<HTMLElement>('[data-testid="games-screen.list"]');
  if (!list) throw new Error('The list is not there');
  const end = list.scrollHeight - list.clientHeight;
  // Between the list and its rows there are two boxes: hitting one of them means that no row is visible.
  const isRow = (x: number, y: number) => {
    let depth = 0;
    for (let hit = document.elementFromPoint(x, y); hit && hit !== list; hit = hit.parentElement) depth++;
    return depth > 2;
  };
  const { left, top, width, height } = list.getBoundingClientRect();
  const isEmpty = () => ![0.2, 0.5, 0.8].some((part) => isRow(left + width / 6, top + height * part));
  let longest = 0;
  let emptySince: number | undefined;
  const started = performance.now();
  for (;;) {
    const now = await new Promise<number>((resolve) => requestAnimationFrame(resolve));
    const way = ((now - started) / 1000) * speed;
    list.scrollTop = down ? way : end - way;
    if (!isEmpty()) emptySince = undefined;
    else emptySince ??= now;
    if (emptySince !== undefined) longest = Math.max(longest, now - emptySince);
    if (way >= end) return longest;
  }
}

/** Scrolls to the end until no page is left. */
async function loadEverything(page: Page): Promise<void> {
  let height = 0;
  for (let calm = 0; calm < 40; calm++) {
    const now = await page.evaluate(async () => {
      const list = document.querySelector<HTMLElement>('[data-testid="games-screen.list"]');
      if (list) list.scrollTop = list.scrollHeight;
      await new Promise((resolve) => setTimeout(resolve, 100));
      return list?.scrollHeight ?? 0;
    });
    if (now > height) calm = 0;
    height = now;
  }
  console.log(`the list is ${height} points high`);
}

async function measureRides(browser: Browser) {
  const { context, page, cdp } = await openLobby(browser, 'plain-lobby,large');
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await loadEverything(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const empty: number[] = [];
  const heaps: number[] = [];
  for (let run = 0; run < RIDES; run++) {
    empty.push(await page.evaluate(ride, [POINTS_PER_SECOND, false] as [number, boolean]));
    empty.push(await page.evaluate(ride, [POINTS_PER_SECOND, true] as [number, boolean]));
    await cdp.send('HeapProfiler.collectGarbage');
    heaps.push((await cdp.send('Runtime.getHeapUsage')).usedSize);
  }
  await context.close();
  console.log(`longest empty screen of each ride: ${empty.map((ms) => `${ms.toFixed(0)} ms`).join(', ')}`);
  console.log(`heap after each ride: ${heaps.map((size) => `${(size / 2 ** 20).toFixed(1)} MB`).join(', ')}`);
  return { emptyMs: Math.max(...empty), heap: (heaps.at(-1) ?? 0) / (heaps[0] ?? 1) };
}

void runBench(async (browser) => {
  const lateness = await measureStarts(browser);
  const { emptyMs, heap } = await measureRides(browser);
  if (lateness > LIMITS.start) throw new Error(`The first tile stands ${lateness.toFixed(2)} times as late`);
  if (emptyMs > LIMITS.emptyMs) throw new Error(`The screen was empty for ${emptyMs.toFixed(0)} ms`);
  if (heap > LIMITS.heap) throw new Error(`The heap has grown ${heap.toFixed(2)} times`);
});
