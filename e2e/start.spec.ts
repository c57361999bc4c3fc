import { expect, test } from './app';

test('the application shows the market and its categories, and recovers when the server comes back', async ({
  start,
  situation,
}) => {
  const page = await start({ brand: 'tamsic', country: 'PL', locale: 'pl-PL', situation: 'http-503' });
  await expect(page.getByText('Coś poszło nie tak')).toBeVisible({ timeout: 20_000 });

  await situation('');
  await page.getByTestId('first-road.error.retry').click();
  await expect(page.getByTestId('first-road.country')).toHaveText('Polska');
  await expect(page.getByTestId('first-road.category').nth(11)).toBeAttached();
});
