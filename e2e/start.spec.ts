import { expect, test } from './app';

test('the tabs stand, in the language of the device, also while the server is down', async ({ start }) => {
  const page = await start({ brand: 'tamsic', country: 'PL', locale: 'pl-PL', situation: 'http-503' });
  await page.getByRole('tab', { name: 'Kasyno' }).or(page.getByText('Kasyno')).first().click();
  await expect(page).toHaveURL('/casino');
});
