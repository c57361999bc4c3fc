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

test('a telephone number in the support chat is dialled outside, and the chat goes on', async ({ start }) => {
  const page = await start({ brand: 'draxa', country: 'RS', link: 'menu' });
  await page.getByTestId('menu.support.button').click();
  const chat = page.frameLocator('iframe');
  const dialled = page.evaluate(
    () => new Promise((resolve) => Object.assign(window, { open: (url: string) => resolve(url) })),
  );
  await chat.getByRole('link').click();
  expect(await dialled).toMatch(/^tel:/);
  await chat.getByRole('textbox').fill('Zdravo');
  await chat.getByRole('textbox').press('Enter');
  await expect(chat.getByText('Zdravo', { exact: true })).toBeVisible();
});
