import { signIn, test } from '../road';

/** Links and what a player presses behind them, with what he then sees on top and what lies below it. */
const OPENED: [link: string, presses: string[], top: string, below: string][] = [
  ['menu/profile', ['profile.navigation.casinoBets', 'bets.casino.header.filter.button'], 'Apply', 'Bet ID'],
  [
    'menu/profile',
    ['profile.navigation.responsibleGambling', 'responsibleGaming.selfExclusion.period'],
    '30 days',
    'Self-Exclusion Period',
  ],
  ['casino', ['game-card.the-honest-pirate'], 'games.localhost', 'Twelve new games'],
  ['deposit', ['deposit.submit'], 'pay.localhost', 'Select payment method'],
];

test('Android’s back button closes what was opened last, and nothing below it', async ({ phone }, info) => {
  test.skip(info.project.name === 'ios', 'iPhones have none');
  await signIn(phone);
  for (const [link, presses, top, below] of OPENED) {
    await test.step(top, async () => {
      await phone.open(link);
      for (const id of presses) await phone.press(id);
      await phone.see(top);
      await phone.goBack();
      await phone.until(() => !phone.text().includes(top), `a screen without “${top}”`);
      await phone.see(below);
    });
  }
});

test('a dialog makes room for the screen of a link, and is there again behind it', async ({
  phone,
}, info) => {
  await signIn(phone);
  await phone.open('menu/profile');
  await phone.press('profile.navigation.responsibleGambling');
  await phone.press('responsibleGaming.selfExclusion.period');
  await phone.see('30 days');
  await phone.open('deposit');
  await phone.part('deposit.submit');
  await phone.until(() => !phone.text().includes('30 days'), 'a deposit without the list of periods');
  await (info.project.name === 'ios' ? phone.swipeBack() : phone.goBack());
  await phone.see('30 days');
});

test('two fast presses on an arrow leave one step of a registration', async ({ phone }) => {
  const register = async () => {
    await phone.type('auth.register.password.input', 'Fresh5678');
    await phone.press('auth.register.agreement.terms.checkbox');
    await phone.press('auth.register.signUp.button');
    await phone.part('auth.register.confirmation');
  };
  await phone.see('Welcome to Orvane!');
  await phone.open('exchange');
  await phone.press('auth.login.goToRegister.link');
  await phone.type('auth.register.contact.input', '9876500001');
  await register();
  await phone.press('auth.header.backButton');
  await phone.press('auth.header.backButton');
  await register();
  await phone.type('auth.register.confirmation.code.input.0', '1234');
  await phone.press('auth.register.confirmation.confirm.button');
  // What he has registered for.
  await phone.part('exchangeScreen');
});

test('two fast presses on an arrow leave two help pages', async ({ phone }) => {
  await phone.see('Welcome to Orvane!');
  await phone.open('menu/helpCenter');
  await phone.press('helpCenter.section./account');
  await phone.press('helpCenter.section.header.backButton');
  await phone.press('helpCenter.header.backButton');
  await phone.part('menu-screen');
});
