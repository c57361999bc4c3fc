import { signIn, test } from '../road';

const filter = (list: string, ...options: string[]) => [
  `${list}.header.filter.button`,
  ...options.map((option) => `${list}.filters.panel.filters.item.${option}.checkbox`),
  `${list}.filters.panel.apply.button`,
];

/** Links and what a player presses behind them, with a text that he then sees. */
const SCREENS: [link: string, presses: string[], text: string][] = [
  ['casino', [], 'Twelve new games'],
  ['casino/category/popular', [], 'The Honest Pirate'],
  ['casino', ['cms-tabs.search'], 'Search'],
  ['casino', ['providers.lumen-forge'], 'Providers'],
  ['casino', ['game-card.the-honest-pirate'], 'games.localhost'],
  ['game/no-such-game', [], 'Game not found'],
  ['sport', [], 'sportsbook.localhost'],
  ['exchange', [], 'play/exchange'],
  ['promo', ['promoCard.details'], 'Wager'],
  ['menu', ['menu-wheel-item'], 'Spin'],
  ['menu', ['menu.item.terms'], 'Rules'],
  [
    'menu/helpCenter',
    ['helpCenter.section./account', 'helpCenter.question.help/account/0'],
    'How do I join?',
  ],
  ['menu/profile/personalArea', [], 'Aarav Kapoor'],
  ['menu/profile/personalArea', ['personalArea.switch.option.Password'], 'password'],
  ['menu/profile/personalArea', ['personalArea.switch.option.Notifications'], 'Unsubscribe'],
  ['menu/profile/kyc', [], 'Verification Verified'],
  ['menu/profile', ['profile.navigation.payments', 'payments.bankAccounts.add'], 'Please ensure'],
  ['menu/profile', ['profile.navigation.casinoBets', ...filter('bets.casino', 'onlyWins')], 'Bet ID'],
  [
    'menu/profile',
    ['profile.navigation.transactionHistory', ...filter('transactions.history')],
    'Transaction ID',
  ],
  ['menu/profile', ['profile.navigation.sportBets'], 'sportsbook.localhost'],
  ['menu/profile', ['profile.navigation.withdrawal', ...filter('withdrawals', 'PENDING')], 'Bank transfer'],
  ['menu/profile', ['profile.navigation.responsibleGambling'], 'Self-Exclusion Period'],
  ['menu/profile', ['profile.logout.button'], 'Are you sure'],
  ['menu/profile/withdrawalRequest', ['withdrawal.allMethods'], 'Crypto wallet'],
  ['deposit', ['deposit.bonusSelector'], 'bonus'],
  ['deposit', ['deposit.allMethods'], 'Crypto wallet'],
  ['deposit/success', [], 'We don’t know yet whether your deposit went through'],
  ['deposit/fail', [], 'Failed deposit'],
  ['home', [], 'Welcome to'],
];

test('a visitor opens every way into his account', async ({ phone }) => {
  await phone.press('header.signIn.button');
  await phone.press('auth.login.goToRegister.link');
  await phone.see('I am over 18');
  await phone.press('auth.register.goToLogin.link');
  await phone.press('auth.login.forgotPassword.link');
  await phone.see('Password recovery');
});

test('a player opens every screen', async ({ phone }) => {
  await signIn(phone);
  for (const [link, presses, text] of SCREENS) {
    await test.step([link, ...presses].join(' › '), async () => {
      await phone.open(link);
      for (const id of presses) await phone.press(id);
      await phone.see(text);
    });
  }
});
