import { signIn, test } from '../road';

test('a withdrawal is completed on its page, also after a look at another application', async ({
  phone,
  situation,
}) => {
  await situation('withdrawal-page');
  await signIn(phone);
  await phone.open('menu/profile/withdrawalRequest');
  await phone.press('payment.preset.1000');
  await phone.press('withdrawal.submit');
  await phone.see('pay.localhost');
  await phone.setOpen(false);
  await phone.setOpen(true);
  await phone.pressOnPage('yes');
  await phone.see('Withdrawal completed successfully');
});

test('a player who forgot a field is told so, and takes another method', async ({ phone }) => {
  await signIn(phone);
  await phone.open('menu/profile/withdrawalRequest');
  await phone.press('withdrawal.allMethods');
  await phone.press('paymentMethod.withdrawal-instant-swiftlane');
  await phone.press('payment.preset.1000');
  await phone.press('withdrawal.submit');
  await phone.see('Field is required!');
  await phone.press('withdrawal.allMethods');
  await phone.press('paymentMethod.withdrawal-bank-direpay');
  await phone.press('payment.preset.1000');
  await phone.press('withdrawal.submit');
  await phone.see('Transaction ID : 700001');
});
