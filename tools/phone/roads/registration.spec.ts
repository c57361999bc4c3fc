import { test } from '../road';

test.use({ settings: { BUILD: 'kenya' } });

test('a new player joins and is led to his first deposit', async ({ phone }) => {
  await phone.press('header.signIn.button');
  await phone.press('auth.login.goToRegister.link');
  await phone.type('auth.register.contact.input', '712345999');
  await phone.type('auth.register.password.input', 'Fresh5678');
  await phone.press('auth.register.agreement.terms.checkbox');
  await phone.press('auth.register.signUp.button');
  await phone.part('deposit.submit');
});
