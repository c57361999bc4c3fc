import { expect } from '@playwright/test';
import { test } from '../road';

test('a newer script bundle is fetched, checked and handed to the updater', async ({ phone, situation }) => {
  await situation('update-script');
  phone.restart();
  await phone.until(() => phone.installedScripts.length > 0, 'an update');
  expect(phone.installedScripts).toEqual([999]);
});
