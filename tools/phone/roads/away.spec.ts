import { signIn, test } from '../road';

test('minutes in another application cost neither a payment nor a list that was loading', async ({
  phone,
  situation,
}) => {
  await signIn(phone);
  await situation('late:CreateDepositAsync,slow:GetCasinoBets');
  await phone.press('header.deposit.button');
  await phone.press('deposit.submit');
  await phone.stayAway(5);
  await phone.see('pay.localhost');

  await phone.open('menu/profile');
  await phone.press('profile.navigation.casinoBets');
  await phone.stayAway(5);
  await phone.see('Bet ID');
});
