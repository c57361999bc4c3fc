import { expect, type Page } from '@playwright/test';
import { type AppPageOptions, newAppContext, openApp } from '../tools/lib/appPage';
import { test as base } from '../tools/lib/world';

type StartOptions = Omit<AppPageOptions, 'origin' | 'client'> & { link?: string };

/** `start` opens the application in a phone-sized browser. */
export const test = base.extend<{ start: (options?: StartOptions) => Promise<Page> }>({
  start: async ({ browser, baseURL, client }, use) => {
    await use(async ({ link, ...options } = {}) => {
      // Nobody looks at the picture: a scale of 1 saves processor time.
      const context = await newAppContext(browser, { scale: 1, ...options, origin: baseURL ?? '', client });
      return openApp(context, link);
    });
  },
});

export { expect };
