import type { Browser, BrowserContext, Page } from '@playwright/test';
import { sandboxSettings } from './workbench';

export type AppPageOptions = {
  /** Where the application is served. */
  origin: string;
  /** An app link without its scheme: "casino/slots", "gallery/icons". */
  link?: string;
  brand?: string;
  locale?: string;
  width?: number;
  height?: number;
  scale?: number;
  /** Further settings of the build, laid over those of the bundle. */
  settings?: Record<string, string>;
};

/** A phone-sized page that runs the application against the sandbox, not yet opened. */
export async function newAppContext(browser: Browser, options: AppPageOptions): Promise<BrowserContext> {
  const context = await browser.newContext({
    viewport: { width: options.width ?? 390, height: options.height ?? 844 },
    deviceScaleFactor: options.scale ?? 2,
    hasTouch: true,
    locale: options.locale ?? 'en-IN',
  });
  const settings = {
    ...sandboxSettings,
    ...(options.brand && { THEME: options.brand }),
    ...options.settings,
  };
  await context.addInitScript((value) => Object.assign(globalThis, { __BUILD_SETTINGS__: value }), settings);
  return context;
}

export async function openApp(context: BrowserContext, options: AppPageOptions): Promise<Page> {
  const page = await context.newPage();
  await page.goto(new URL(`/${(options.link ?? '').replace(/^\/+/, '')}`, options.origin).href);
  return page;
}
