import type { Page } from '@playwright/test';
import { expect, test } from './app';

const application = (page: Page) => page.getByRole('tablist');

test('a site under maintenance comes back when the player asks again', async ({ start, situation }) => {
  const page = await start({ brand: 'draxa', situation: 'maintenance-site' });
  const retry = page.getByTestId('maintenance.retry');
  await expect(page.getByText('The site is under maintenance')).toBeVisible();

  await situation('offline');
  await retry.click();
  await expect(retry).toBeDisabled();
  await expect(retry).toBeEnabled({ timeout: 15_000 });
  await expect(application(page)).toHaveCount(0);

  await situation('');
  await retry.click();
  await expect(application(page)).toBeVisible();
});

test('a mandatory update keeps the application closed, an optional one can be skipped', async ({
  start,
  situation,
}) => {
  const page = await start({ situation: 'update-mandatory' });
  await expect(page.getByTestId('appUpdate.update')).toBeVisible();
  await expect(page.getByTestId('appUpdate.skip')).toHaveCount(0);
  await expect(application(page)).toHaveCount(0);

  await situation('update-optional');
  await page.reload();
  await page.getByTestId('appUpdate.skip').click();
  await expect(application(page)).toBeVisible();
});

test('a forced script update installs itself and starts the application again', async ({ start }) => {
  const page = await start({ brand: 'tamsic', situation: 'update-script-forced' });
  const restarted = page.waitForEvent('load');
  await expect(page.getByTestId('forceUpdate.page')).toBeVisible();
  await restarted;
  await expect(application(page)).toBeVisible();
  await expect(page.getByTestId('forceUpdate.page')).toHaveCount(0);
});
