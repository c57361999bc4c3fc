import { test as base } from '@playwright/test';
import { setSituation } from './workbench';

/**
 * Each road has a world of the sandbox that only this run of it knows: its players, balances and situations depend on no
 * other. `situation` changes that world while the road is walked.
 */
export const test = base.extend<{ client: string; situation: (names: string) => Promise<void> }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner wants a pattern here
  client: async ({}, use, { testId }) => use(`${testId}-${Date.now()}`),
  situation: async ({ client }, use) => {
    await use((names) => setSituation(client, names));
  },
});
