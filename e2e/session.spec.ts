import type { Page } from '@playwright/test';
import { expect, test } from './app';

const player = 'player@demo.test';

/** Reloads the application and collects the tokens of the requests that it sends from then on. */
async function restart(page: Page) {
  const sent: { operation: string; token: string | undefined }[] = [];
  page.on('request', (request) => {
    if (request.method() !== 'POST' || !request.url().includes('/graphql')) return;
    const { operationName: operation } = request.postDataJSON();
    sent.push({ operation, token: request.headers().authorization });
  });
  await page.reload();
  return (operation: string) =>
    sent.filter((request) => request.operation === operation).map(({ token }) => token);
}

const different = (tokens: (string | undefined)[]) => [...new Set(tokens)];

test('a player stays signed in over a restart, and one refresh serves every request', async ({
  start,
  situation,
}) => {
  const page = await start({ player });
  await situation('expired-token,slow');

  const tokensOf = await restart(page);
  await expect.poll(() => different(tokensOf('Profile')).length, { timeout: 20_000 }).toBe(2);
  const [expired, renewed] = different(tokensOf('Profile'));
  await expect.poll(() => different(tokensOf('StartSession'))).toEqual([expired, renewed]);
  expect(tokensOf('RefreshToken')).toEqual([expired]);

  await situation('');
  const tokensOfNextStart = await restart(page);
  await expect.poll(() => different(tokensOfNextStart('Profile'))).toEqual([renewed]);
});

test('a revoked session signs out for good, and says so', async ({ start, situation }) => {
  const page = await start({ player });
  await situation('revoked-session');
  await restart(page);
  await expect(page.getByText('Your session has been terminated')).toBeVisible();

  const tokensOf = await restart(page);
  await expect.poll(() => different(tokensOf('GetAppConfig'))).toEqual([undefined]);
  expect(tokensOf('Profile')).toEqual([]);
});

test('a lost network signs nobody out', async ({ start, situation }) => {
  const page = await start({ player });
  await situation('offline');
  const tokensOf = await restart(page);
  await expect.poll(() => tokensOf('Profile').length, { timeout: 20_000 }).toBeGreaterThan(1);
  const [token] = tokensOf('Profile');

  await situation('');
  const tokensOfNextStart = await restart(page);
  await expect.poll(() => different(tokensOfNextStart('Profile'))).toEqual([token]);
});
