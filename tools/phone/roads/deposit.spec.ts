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
