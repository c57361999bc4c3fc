import { expect, test } from './app';

test('the stored tabs appear without an answer of the server, and open their screens', async ({
  start,
  situation,
}) => {
  const page = await start();
  // Not one of the application's built-in tabs.
  const promo = page.getByTestId('navigation.tabbar.promo');
  await promo.waitFor();
  await situation('offline');
  // Don't wait for the pictures of the home.
  await page.reload({ waitUntil: 'commit' });
  await promo.click();
  await expect(page).toHaveURL('/promo');

  await situation('');
  await page.getByTestId('navigation.tabbar.exchange').click();
  await expect(page).toHaveURL('/signIn');
});

test('the header fits the largest balance, the longest language and every button on a narrow phone', async ({
  start,
}) => {
  const page = await start({
    brand: 'draxa',
    country: 'PL',
    locale: 'pl-PL',
    player: 'player@demo.test',
    situation: 'rich',
    width: 360,
  });
  const balance = page.getByTestId('header.balance.value');
  await expect(balance).toHaveText(/^999\s999,99\sPLN$/);
  await page.getByTestId('header.withdrawalReview.button').waitFor();
  expect(await balance.evaluate((text) => text.scrollWidth - text.clientWidth), 'cut off').toBe(0);
  let end = 15;
  for (const part of [
    'logo.button',
    'balance.value',
    'deposit.button',
    'withdrawalReview.button',
    'profile.button',
  ]) {
    const box = await page.getByTestId(`header.${part}`).boundingBox();
    expect(box?.x, part).toBeGreaterThan(end);
    expect(box?.width, part).toBeGreaterThanOrEqual(32);
    end = (box?.x ?? 0) + (box?.width ?? 0);
  }
  expect(end).toBeLessThanOrEqual(344);

  await page.getByTestId('header.withdrawalReview.button').click();
  await page.getByTestId('withdrawalReview.continue').click();
  await expect(page.getByTestId('withdrawals.container')).toBeVisible();
  await page.getByTestId('navigation.tabbar.menu').click();
  await expect(page).toHaveURL('/menu');
});
