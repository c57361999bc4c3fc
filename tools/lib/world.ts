import { test as base } from '@playwright/test';
import { setSituation } from './workbench';

/**
 * Each test has its own world of the sandbox, so that its players, balances and situations are independent.
 * `situation` changes that world during the test.
 */
export const test = base.extend<{ client: string; situation: (names: string) => Promise<void> }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
  client: async ({}, use, { testId }) => use(`${testId}-${Date.now()}`),
  situation: async ({ client }, use) => {
    await use((names) => setSituation(client, names));
  },
});
