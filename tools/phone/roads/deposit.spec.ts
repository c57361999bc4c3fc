import { signIn, test } from '../road';

test('a deposit succeeds, the next one is refused', async ({ phone }) => {
  await signIn(phone);
  for (const [answer, outcome] of [
    ['yes', 'Successful deposit'],
    ['no', 'Failed deposit'],
  ] as const) {
    await phone.press('header.deposit.button');
    await phone.press('deposit.submit');
    await phone.pressOnPage(answer);
    await phone.see(outcome);
  }
});

test('in airplane mode nothing is sent, and the same press begins the deposit after it', async ({
  phone,
}) => {
  await signIn(phone);
  await phone.press('header.deposit.button');
  await phone.part('deposit.submit');
  phone.setAirplaneMode(true);
  await phone.press('deposit.submit');
  await phone.see('You’re offline. Nothing was sent.');
  phone.setAirplaneMode(false);
  await phone.press('deposit.submit');
  await phone.see('pay.localhost');
});
