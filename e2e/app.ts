import { test as base, expect, type Page } from '@playwright/test';
import { type AppPageOptions, newAppContext, openApp } from '../tools/lib/appPage';
import { setSituation } from '../tools/lib/workbench';

type StartOptions = Omit<AppPageOptions, 'origin' | 'client'> & { link?: string };

/**
 * `start` opens the application in a phone-sized browser, in a world of the sandbox that only this test knows:
 * its players, balances and situations depend on no other test. `situation` changes that world while it runs.
 */
export const test = base.extend<{
  start: (options?: StartOptions) => Promise<Page>;
  situation: (names: string) => Promise<void>;
}>({
  start: async ({ browser, baseURL }, use, { testId }) => {
    await use(async ({ link, ...options } = {}) => {
      const context = await newAppContext(browser, { ...options, origin: baseURL ?? '', client: testId });
      return openApp(context, link);
    });
  },
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
  situation: async ({}, use, { testId }) => {
    await use((names) => setSituation(testId, names));
  },
});

export { expect };
