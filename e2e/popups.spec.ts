import { expect, test } from './app';

test('the player of a second account is led to the sign-in', async ({ start }) => {
  const page = await start({ player: 'duplicate@demo.test' });
  await page.getByTestId('kycDuplicate.popup.login').click();
  await expect(page).toHaveURL(/\/signIn$/);
  await expect(page.getByTestId('kycDuplicate.popup')).toHaveCount(0);
});
