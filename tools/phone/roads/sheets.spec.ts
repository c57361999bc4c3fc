import { signIn, test } from '../road';

test('a toast shows over a sheet', async ({ phone }) => {
  await signIn(phone);
  await phone.open('deposit');
  await phone.part('paymentGuideButton');
  phone.setAirplaneMode(true);
  await phone.press('paymentGuideButton');
  await phone.part('toast');
});
