import type { Browser, BrowserContext, Page } from '@playwright/test';
import { openSession, type Session, sandboxSettings, setSituation, type World } from './workbench';

export type AppPageOptions = World & {
  /** Where the application is served. */
  origin: string;
  /** An app link without its scheme: "casino/slots", "gallery/icons". */
  link?: string;
  /** Situations of the sandbox from the start, joined by commas. */
  situation?: string;
  /** E-mail address of a demo player to sign in. */
  player?: string;
  locale?: string;
  width?: number;
  height?: number;
  scale?: number;
  /** Build settings that override those of the bundle. */
  settings?: Record<string, string>;
};

/** The browser's storage of a signed-in player. */
const storedSession = ({ accessToken, refreshToken, deviceId }: Session) => ({
  'mobile-secure:AUTH_TOKENS_SERVICE': JSON.stringify({
    username: 'AUTH_TOKENS',
    password: JSON.stringify({ accessToken, refreshToken }),
  }),
  'mobile:deviceId': JSON.stringify(deviceId),
  'mobile:deviceRegistered': 'true',
});

/** A phone-sized browser in which the application runs against the sandbox. */
export async function newAppContext(browser: Browser, options: AppPageOptions): Promise<BrowserContext> {
  const { client = '', brand, country, situation, player, settings } = options;
  if (situation) await setSituation(client, situation);
  const context = await browser.newContext({
    baseURL: options.origin,
    viewport: { width: options.width ?? 390, height: options.height ?? 844 },
    deviceScaleFactor: options.scale ?? 2,
    hasTouch: true,
    locale: options.locale ?? 'en-IN',
  });
  const build = {
    ...sandboxSettings({ client, brand, country }),
    ...(brand && { THEME: brand }),
    ...(country && { COUNTRY: country }),
    IS_KENYA: String(country === 'KE'),
    IS_NIGERIA: String(country === 'NG'),
    ...settings,
  };
  await context.addInitScript((value) => Object.assign(globalThis, { __BUILD_SETTINGS__: value }), build);
  if (player) {
    const stored = storedSession(await openSession(client, player));
    // At the first page only: later starts use what the application has stored itself.
    await context.addInitScript((entries) => {
      if (location.protocol === 'about:' || localStorage.getItem('workbench.signed-in')) return;
      localStorage.setItem('workbench.signed-in', 'true');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, stored);
  }
  return context;
}

export async function openApp(context: BrowserContext, link = ''): Promise<Page> {
  const page = await context.newPage();
  await page.goto(`/${link.replace(/^\/+/, '')}`);
  return page;
}
