import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { type BrowserContext, chromium } from '@playwright/test';
import { newAppContext, openApp } from './lib/appPage';
import { ensureChromium } from './lib/chromium';
import { enlargeLetters } from './lib/largeLetters';
import { isListening, stopAll } from './lib/processes';
import { APP_PORT, SANDBOX_PORT, startMetro, startSandbox } from './lib/workbench';

const USAGE = `npm run look -- LINK [options]   opens the application at an app link and writes a picture

  --brand NAME        orvane (default), tamsic, rumbo88, quenza, draxa
  --country CODE      IN (default), KE, NG, AU, PL, AR, CO, RS
  --locale TAG        language of the device, en-IN unless told
  --signed-in         as the demo player; --player EMAIL signs in another one
  --situation NAMES   what the sandbox plays: slow, maintenance-site … (sandbox/README.md)
  --width N --height N --scale N   390 × 844 points at 2 pixels unless told
  --letters N         letters N times as large, as a phone's settings make them
  --press TESTID      presses an element first; may be repeated, in order
  --wait MS           waits so long after the page has stopped asking the server (500)
  --at MS             takes the picture so long after the start or the last press, whatever still loads
  --set KEY=VALUE     a setting of the build; may be repeated
  --out FILE          look/LINK-BRAND.png unless told

It uses the servers of a running "npm start" (APP_PORT, SANDBOX_PORT), else it starts them for this one picture.`;

/** Waits until there were no requests for a moment. The browser's own "networkidle" fires once per page. */
function watchRequests(context: BrowserContext) {
  const open = new Set<unknown>();
  let lastChange = Date.now();
  const note = (change: (request: unknown) => void) => (request: unknown) => {
    change(request);
    lastChange = Date.now();
  };
  context.on(
    'request',
    note((request) => open.add(request)),
  );
  const close = note((request) => open.delete(request));
  context.on('requestfinished', close).on('requestfailed', close);
  return async () => {
    const end = Date.now() + 15_000;
    while (Date.now() < end && (open.size > 0 || Date.now() - lastChange < 500))
      await new Promise((resolve) => setTimeout(resolve, 50));
  };
}

async function main() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      brand: { type: 'string' },
      country: { type: 'string' },
      locale: { type: 'string' },
      'signed-in': { type: 'boolean' },
      player: { type: 'string' },
      situation: { type: 'string' },
      width: { type: 'string', default: '390' },
      height: { type: 'string', default: '844' },
      scale: { type: 'string', default: '2' },
      letters: { type: 'string' },
      press: { type: 'string', multiple: true, default: [] },
      wait: { type: 'string', default: '500' },
      at: { type: 'string' },
      set: { type: 'string', multiple: true, default: [] },
      out: { type: 'string' },
      help: { type: 'boolean' },
    },
  });
  if (values.help) return console.log(USAGE);

  if (!(await isListening(SANDBOX_PORT))) await startSandbox();
  if (!(await isListening(APP_PORT))) await startMetro();

  const browser = await chromium.launch({ executablePath: ensureChromium() });
  const link = positionals[0] ?? '';
  const context = await newAppContext(browser, {
    origin: `http://localhost:${APP_PORT}`,
    // A new world for each picture, without changes by earlier ones.
    client: `look-${process.pid}`,
    brand: values.brand,
    country: values.country,
    situation: values.situation,
    player: values.player ?? (values['signed-in'] ? 'player@demo.test' : undefined),
    locale: values.locale,
    width: Number(values.width),
    height: Number(values.height),
    scale: Number(values.scale),
    settings: Object.fromEntries(
      values.set.map((pair) => [pair.split('=', 1)[0], pair.slice(pair.indexOf('=') + 1)]),
    ),
  });
  if (values.letters) await enlargeLetters(context, Number(values.letters));
  context.on('console', (message) => {
    if (message.type() === 'error') console.log(`console: ${message.text()}`);
  });
  context.on('weberror', (event) => console.log(`page error: ${event.error().message}`));
  const quiet = watchRequests(context);
  // The first bundle of a new development server takes long.
  context.setDefaultNavigationTimeout(180_000);
  const page = await openApp(context, link);
  await page.locator('#root > *').first().waitFor();
  const settle = async () => {
    if (!values.at) await quiet();
    await page.waitForTimeout(Number(values.at ?? values.wait));
  };
  await settle();
  for (const testId of values.press) {
    await page.getByTestId(testId).first().click();
    await settle();
  }
  const out = values.out ?? `look/${(link || 'start').replace(/\W+/g, '-')}-${values.brand || 'orvane'}.png`;
  mkdirSync(dirname(out), { recursive: true });
  await page.screenshot({ path: out });
  console.log(out);
  await browser.close();
}

main()
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  })
  .finally(() => {
    stopAll();
    process.exit();
  });
