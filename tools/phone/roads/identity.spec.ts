import { signIn, test } from '../road';

test('a new player proves who he is on the page of the document check', async ({ phone }) => {
  await signIn(phone, '9876543212');
  await phone.open('menu/profile/kyc');
  await phone.see('verify.localhost');
  await phone.pressOnPage('done');
  await phone.open('menu/profile/kyc');
  await phone.part('kyc.status');
});
