import { expect, test } from './app';

test('a player who has forgotten his password gets in with a new one', async ({ start }) => {
  const page = await start({ link: 'signIn', country: 'IN' });
  const login = (part: string) => page.getByTestId(`auth.login.${part}`);
  const recovery = (part: string) => page.getByTestId(`auth.recovery.${part}`);
  const confirm = recovery('confirm.button');

  await login('forgotPassword.link').click();
  await recovery('contact.input').waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await login('forgotPassword.link').click();
  await recovery('contact.input').fill('9876543211');
  await recovery('next.button').click();

  // After going back and forth the typed text is still there and still validated.
  await recovery('newPassword.input').fill('short');
  await page.getByText('Password recovery').click();
  await page.keyboard.press('Escape');
  await expect(recovery('contact.input')).toHaveValue('+91 98765 43211');
  await recovery('next.button').click();
  await recovery('code.input.0').fill('9999');
  await expect(recovery('newPassword.input')).toHaveValue('short');
  await recovery('newPassword.input').fill('Fresh5678');
  await expect(confirm).toBeDisabled();
  await recovery('repeatPassword.input').fill('Fresh5678');
  await confirm.click();
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await expect(confirm).toBeDisabled();

  await recovery('code.input.0').fill('1234');
  await confirm.click();
  await recovery('done.button').click();

  await login('contact.input').fill('9876543211');
  await login('password.input').fill('Fresh5678');
  await login('signIn.button').click();
  await expect(login('signIn.button')).toBeHidden();
});
