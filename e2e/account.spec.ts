import { expect, test } from './app';

test('a player proves who he is, and then that a bank account is his', async ({ start }) => {
  const page = await start({ link: 'menu/profile/kyc', country: 'RS', player: 'new@demo.test' });
  const part = (id: string) => page.getByTestId(id).last();
  const sendProof = () => page.frameLocator('iframe').locator('#done').click();

  await sendProof();
  await expect(part('profile.kycStatus')).toContainText('Processing');
  // Without a reload: the profile is polled during the review.
  await expect(part('profile.kycStatus')).toContainText('Verified');

  await part('profile.navigation.payments').click();
  await part('payments.bankAccounts.add').click();
  await part('addAccountNumber.input').fill('265000000123456788');
  await part('addAccountNumber.submit').click();
  await part('payments.bankAccounts.card.31.verify').click();
  await sendProof();
  await expect(part('payments.bankAccounts.card.31.status')).toHaveText('Review');
});

test('a history of 2,000 bets renders only visible rows, and a filter is removed by its chip', async ({
  start,
  situation,
}) => {
  await situation('long-history');
  const page = await start({ link: 'menu/profile', player: 'player@demo.test' });
  const part = (id: string) => page.getByTestId(`bets.casino.${id}`).last();
  const rows = page.getByTestId(/^bets\.casino\.list\.item\.\d+$/);

  await page.getByTestId('profile.navigation.casinoBets').click();
  await part('list.item.910500').hover();
  // The sixth page; pages load while the player scrolls.
  await expect(async () => {
    await page.mouse.wheel(0, 3_000);
    await expect(part('list.item.910390')).toBeAttached({ timeout: 100 });
  }).toPass();
  expect(await rows.count()).toBeLessThan(40);

  await part('header.filter.button').click();
  await part('filters.panel.filters.item.onlyWins.checkbox').click();
  await part('filters.panel.apply.button').click();
  await expect(rows.first()).toBeVisible();
  const amounts = await page.getByTestId(/bet\.arrow$/).allTextContents();
  expect(amounts.filter((amount) => !/[1-9]/.test(amount))).toEqual([]);
  await part('filters.tags.filter.onlyWins.close.button').click();
  await expect(part('list.item.910500')).toBeVisible();
});
