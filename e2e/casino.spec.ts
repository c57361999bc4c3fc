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

test('a part of a name finds games and their maker, whose games are listed, each with its page', async ({
  start,
}) => {
  const page = await start({ link: 'casino', brand: 'tamsic', country: 'PL', width: 320 });
  await page.getByTestId('cms-tabs.search').click();
  const search = page.getByTestId('search-screen');
  await search.getByRole('searchbox').fill('ide');
  await search.getByTestId('game-card.lantern-carp').waitFor();
  await search.getByTestId('provider.tidewell').click();
  await expect(page).toHaveURL('/provider/Tidewell');
  await page.getByTestId('provider-screen.games').getByTestId('game-card.lantern-carp').waitFor();

  await page.goto('/game/lantern-carp');
  await page.getByTestId('game-screen.play').click();
  await expect(page).toHaveURL('/signIn');
});

test('a day later and without a network, the casino shows the games of the last time', async ({
  start,
  situation,
}) => {
  const page = await start({ link: 'casino' });
  const openCategory = async () => {
    await page.getByTestId('category-preview.new.title.show').click();
    await expect(page.getByTestId('category-games').getByTestId('game-card.frostbeard')).toBeVisible();
  };
  await openCategory();
  await situation('offline');
  await page.clock.setFixedTime(Date.now() + 25 * 3_600_000);
  await page.goto('/casino', { waitUntil: 'commit' });
  await expect(page.getByTestId('cms-tabs.tab.live')).toBeVisible();
  await openCategory();
});

test('an event of the home opens in the sportsbook, and the exchange beside it', async ({ start }) => {
  const page = await start({ link: 'home', player: 'player@demo.test' });
  const events = page.getByTestId('top-events.page');
  await expect(async () => {
    await page.getByTestId('home-screen.cms').evaluate((view) => view.scrollBy(0, 400));
    await expect(events).toBeInViewport({ ratio: 1, timeout: 500 });
  }).toPass();
  const card = events.frameLocator('iframe').getByTestId('top-events-event-card').first();
  const place = await card.getAttribute('href');
  await card.click();
  const frames = () => page.frames().map((frame) => frame.url());
  await expect.poll(frames).toContainEqual(expect.stringContaining(`#${place?.replace('/sport', '')}`));

  await page.getByTestId('navigation.tabbar.exchange').click();
  await expect.poll(frames).toContainEqual(expect.stringContaining('/play/exchange'));
});
