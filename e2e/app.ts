import { test as base, expect, type Page } from '@playwright/test';
import { type AppPageOptions, newAppContext, openApp } from '../tools/lib/appPage';
import { setSituation } from '../tools/lib/workbench';

type StartOptions = Omit<AppPageOptions, 'origin' | 'client'> & { link?: string };

/**
 * `start` opens the application in a phone-sized browser, in a world of the sandbox that only this run of the test knows:
 * its players, balances and situations depend on no other test. `situation` changes that world while it runs.
 */
export const test = base.extend<{
  client: string;
  start: (options?: StartOptions) => Promise<Page>;
  situation: (names: string) => Promise<void>;
}>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
  client: async ({}, use, { testId }) => use(`${testId}-${Date.now()}`),
  start: async ({ browser, baseURL, client }, use) => {
    await use(async ({ link, ...options } = {}) => {
      // Nobody looks at the picture: a quarter of its points leaves the processor to the road.
      const context = await newAppContext(browser, { scale: 1, ...options, origin: baseURL ?? '', client });
      return openApp(context, link);
    });
  },
  situation: async ({ client }, use) => {
    await use((names) => setSituation(client, names));
  },
});

export { expect };
