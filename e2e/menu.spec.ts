import { expect, test } from './app';

test('a visitor finds an answer through the menu, and comes back step by step', async ({ start }) => {
  const page = await start();
  await page.getByTestId('navigation.tabbar.menu').click();
  await page.getByText('Help centre').click();
  await page.getByText('Deposits and withdrawals').click();
  await page.getByRole('button', { name: 'When do I get my winnings?' }).click();
  await expect(page.getByText('We check a request within an hour.')).toBeVisible();

  await page.getByTestId('helpCenter.section.header.backButton').click();
  await page.getByTestId('helpCenter.header.backButton').click();
  await expect(page.getByTestId('menu-screen')).toBeVisible();
});
