import { signIn, test } from '../road';

test.use({ settings: { BUILD: 'australia' }, locale: 'en-AU' });

test('two fast presses on “back” close the payment page, not its deposit', async ({ phone }, info) => {
  await signIn(phone, 'player@demo.test');
  await phone.open('deposit');
  await phone.press('deposit.allMethods');
  await phone.press('paymentMethod.deposit-instant-swiftlane');
  await phone.press('deposit.termsAgreement.checkbox');
  const goBack =
    info.project.name === 'ios' ? () => phone.press('depositScreen.header.backButton') : phone.goBack;
  await phone.press('deposit.submit');
  await phone.see('pay.localhost');
  await goBack();
  await goBack();
  // The same payment is still there.
  await phone.press('deposit.submit');
  await phone.see('pay.localhost');
});
