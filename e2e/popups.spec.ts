import { expect, test } from './app';

test('the player of a second account is led to the sign-in', async ({ start }) => {
  const page = await start({ player: 'duplicate@demo.test' });
  await page.getByTestId('kycDuplicate.popup.login').click();
  await expect(page).toHaveURL(/\/signIn$/);
  await expect(page.getByTestId('kycDuplicate.popup')).toHaveCount(0);
});

test('leaving the registration shows the retention pop-up, leaving the login does not', async ({ start }) => {
  const page = await start({ link: 'signUp' });
  const invitation = page.getByTestId('retention-modal.continue');
  await page.getByRole('button', { name: 'Back' }).click();
  await invitation.click();
  await page.getByTestId('auth.register.goToLogin.link').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/home');
  await expect(invitation).toBeHidden();
});
