import { signIn, test } from '../road';

test.use({ settings: { BUILD: 'serbia' }, locale: 'sr-Latn-RS' });

test('another brand in another country speaks its language and opens its own links', async ({ phone }) => {
  await signIn(phone, 'player@demo.test');
  await phone.see('Dobro došli u Draxa!');
  await phone.see('28.850,00 RSD');
  await phone.open('menu/profile');
  await phone.see('Odgovorno');
  await phone.press('profile.navigation.responsibleGambling');
  await phone.press('responsibleGaming.tabs.option.selfLimiting');
  await phone.press('responsibleGaming.selfLimiting.bets.toggle');
  await phone.part('responsibleGaming.selfLimiting.bets.amount');
});
