import { expect, test } from './app';

test('the tabs appear, in the language of the device, also while the server is down', async ({ start }) => {
  const page = await start({ brand: 'tamsic', country: 'PL', locale: 'pl-PL', situation: 'http-503' });
  await page.getByRole('tab', { name: 'Kasyno' }).or(page.getByText('Kasyno')).first().click();
  await expect(page).toHaveURL('/casino');
});

test('every banner can be reached by keyboard, also where several are in sight', async ({ start }) => {
  const page = await start({ width: 1366 });
  const banners = page.getByTestId('home.banners').getByRole('button');
  await banners.first().focus();
  const focused = page.locator(':focus');
  for (const title of ['Try your luck', 'Spin now', 'See the odds', 'Details', 'Look inside']) {
    await page.keyboard.press('Tab');
    await expect(focused).toHaveText(title);
  }
});
