import { signIn, test } from '../road';

test('a visitor signs in, and the next start finds him signed in', async ({ phone }) => {
  await phone.see('Join now');
  await phone.part('game-card.the-honest-pirate');
  await signIn(phone);

  phone.restart();
  await phone.part('header.balance.value');
  await phone.open('menu/profile');
  await phone.see('MoonlitFox');
});
