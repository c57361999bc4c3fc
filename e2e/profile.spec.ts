import { expect, test } from './app';

test('a player confirms his phone number, says what may be sent to him, and signs out', async ({
  start,
  situation,
}) => {
  const page = await start({ link: 'menu/profile', country: 'CO', player: 'new@demo.test' });
  const part = (id: string) => page.getByTestId(id).last();

  await part('profile.navigation.personalArea').click();
  await part('personalArea.data.phone').waitFor();
  await page.getByRole('button', { name: 'Verify', exact: true }).nth(1).click();
  await expect(part('verify.contact.input')).toHaveValue('+57 300 123 4562');
  await part('verify.next.button').click();
  await part('verify.code.code.input.0').fill('9999');
  await part('verify.code.confirm.button').click();
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await situation('lost:CompletePhoneConfirmation');
  await part('verify.code.code.input.0').fill('1234');
  await part('verify.code.confirm.button').click();
  await part('verify.success.done.button').click();
  await expect(part('personalArea.data.phoneStatus')).toHaveText('Verified');

  await situation('');
  await part('personalArea.switch.option.Notifications').click();
  const consent = part('personalArea.notifications.item.smsDisabled.checkbox');
  await consent.click();
  await part('personalArea.switch.option.Data').click();
  await part('personalArea.switch.option.Notifications').click();
  await expect(consent).toBeChecked();

  await part('personalArea.header.backButton').click();
  await part('profile.logout.button').click();
  await part('logout.exit.button').click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});
