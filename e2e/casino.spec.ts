import type { Page } from '@playwright/test';
import { expect, test } from './app';

const game = (page: Page) => page.getByTestId('playScreen.webview').frameLocator('iframe');
const scrolled = (page: Page, list: string) => page.getByTestId(list).evaluate((view) => view.scrollTop);

test('a visitor finds a game, tries it, signs in to play it, and is back where he was', async ({ start }) => {
  const page = await start({ link: 'casino' });
  const press = (testId: string) => page.getByTestId(testId).click();
  await press('category-preview.popular.title.show');

  // Some pages down the list.
  const tile = page.getByTestId('category-games').getByTestId('game-card.longship-loot');
  await expect(async () => {
    await page.getByTestId('category-games').evaluate((view) => view.scrollBy(0, 400));
    await expect(tile).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  const place = await scrolled(page, 'category-games');

  await tile.click();
  await press('game-card.demo');
  await game(page).locator('#spin').click();
  await expect(game(page).getByText('Play money')).toBeVisible();
  await page.goBack();
  expect(await scrolled(page, 'category-games')).toBe(place);

  await tile.click();
  await press('game-card.play');
  await page.getByTestId('auth.login.contact.input').fill('9876543212');
  await page.getByTestId('auth.login.password.input').fill('Demo1234');
  await press('auth.login.signIn.button');
  await expect(game(page).getByText('Balance')).toBeVisible();
  // He has just joined and has no money yet.
  await press('balanceEmpty.close');
  await page.goBack();
  await expect(tile).toBeInViewport();
  expect(await scrolled(page, 'category-games')).toBe(place);
});
