import en from '../src/shared/i18n/catalogues/en.json';
import pl from '../src/shared/i18n/catalogues/pl.json';
import { expect, test } from './app';
import { type Player, playerOn } from './player';

/** How the same week goes in another country. */
type Week = {
  phone: { country: string; locale: string };
  texts: typeof en;
  contacts: [first: string, next: string];
  /** What the form proposes, what the casino gives, and how amounts are written. */
  deposit: number;
  gift: number;
  write: (amount: string) => string;
  confirms?: (player: Player) => Promise<void>;
  pays: (player: Player) => Promise<void>;
  /** From a proved identity to the form of a withdrawal. */
  reachesWithdrawal: (player: Player) => Promise<void>;
};

const WEEKS: Record<string, Week> = {
  'India: a code, a payment page, a bank account': {
    phone: { country: 'IN', locale: 'en-IN' },
    texts: en,
    contacts: ['9000000001', '9000000002'],
    deposit: 2500,
    gift: 2000,
    write: (amount) => `₹ ${amount}`,
    confirms: ({ entersCode }) => entersCode('auth.register.confirmation'),
    pays: async ({ press, paysOnPage }) => {
      await press('deposit.submit');
      await paysOnPage();
    },
    reachesWithdrawal: async ({ press, fill, asksForWithdrawal }) => {
      await asksForWithdrawal();
      await press('verificationRequired.button.continue');
      await press('payments.bankAccounts.add');
      await fill('addAccountNumber.india.accountNumber', '50100234567890');
      await fill('addAccountNumber.india.ifsc', 'HDFC0001234');
      await fill('addAccountNumber.india.holderName', 'Aarav Kapoor');
      await press('addAccountNumber.india.submit');
      await asksForWithdrawal();
    },
  },
  'Poland: a link in an e-mail, the page of a bank, an IBAN': {
    phone: { country: 'PL', locale: 'pl-PL' },
    texts: pl,
    contacts: ['hanna@demo.test', 'jakub@demo.test'],
    deposit: 125,
    gift: 100,
    write: (amount) => `${amount.replace('.', ',')} PLN`,
    pays: async ({ press, choose, paysOnPage }) => {
      await choose('payment.field.bank', 'bnppoland');
      await press('deposit.termsAgreement.checkbox');
      await press('deposit.submit');
      await paysOnPage();
    },
    reachesWithdrawal: async ({ opensLink, part, fill, asksForWithdrawal }) => {
      await opensLink('menu/profile/verify-email?token=demo');
      await expect(part('personalArea.data.container')).toBeVisible();
      await asksForWithdrawal();
      await fill('payment.field.iban', 'PL61109010140000071219812874');
      await fill('payment.field.holderName', 'Hanna Nowicka');
    },
  },
  'Kenya: a number that is confirmed late, money from phone to phone': {
    phone: { country: 'KE', locale: 'en-KE' },
    texts: en,
    contacts: ['712000001', '712000002'],
    deposit: 2500,
    gift: 2000,
    write: (amount) => `KES ${amount}`,
    pays: async ({ press, paysOnPhone }) => {
      await press('deposit.submit');
      await paysOnPhone();
    },
    reachesWithdrawal: async ({ press, asksForWithdrawal, entersCode }) => {
      await asksForWithdrawal();
      await press('requiredConfirmationCard.button');
      await press('verify.next.button');
      await entersCode('verify.code');
      await press('verify.success.done.button');
    },
  },
};

for (const [name, week] of Object.entries(WEEKS)) {
  test(`a first week in ${name}`, async ({ start, client }) => {
    test.slow();
    const { deposit, gift, phone, texts } = week;
    const [contact, nextContact] = week.contacts;
    const money = (amount: number) => week.write(amount.toLocaleString('en', { minimumFractionDigits: 2 }));
    const page = await start({ link: 'signUp', ...phone });
    const player = playerOn(page, { client, country: phone.country });
    const { part, press } = player;

    await player.signsUp(contact, 'Demo1234');
    await week.confirms?.(player);
    await week.pays(player);
    await press('depositResponse.button');
    await expect(page).toHaveURL(/home$/);
    await expect(part('header.balance.value')).toHaveText(money(2 * deposit));

    const { bet, win } = await player.plays('hen-house-holdem');
    const own = deposit - bet + win;
    await player.takesGift();
    await expect(part('header.balance.value')).toHaveText(money(own + deposit + gift));

    // The casino looks at his documents while he spins the wheel.
    await player.sendsDocuments();
    const prize = await player.spinsWheel();
    await expect(part('promo-screen')).toContainText(prize);
    await press('header.profile.button');
    await expect(part('profile.kycStatus')).toHaveText(texts.personalArea.identLevel.confirmed);

    await week.reachesWithdrawal(player);
    await player.withdraws(gift / 2);
    await expect(await player.looksUp('transactionHistory')).toHaveText([
      `- ${money(gift / 2)}`,
      money(gift),
      money(deposit),
      money(deposit),
    ]);
    await expect(await player.looksUp('casinoBets')).toHaveText([`${money(bet)} → ${money(win)}`]);

    await player.changesPassword('Demo1234', 'Other1234');
    await player.excludesHimself('Other1234');

    await press('header.signIn.button');
    await player.fill('auth.login.contact.input', contact);
    await player.fill('auth.login.password.input', 'Other1234');
    await press('auth.login.signIn.button');
    await expect(page.getByText(texts.errors.userSelfExclusionIntro)).toBeVisible();

    // The next player on the same phone.
    await press('auth.login.goToRegister.link');
    await player.signsUp(nextContact, 'Demo1234');
    await week.confirms?.(player);
    await press('depositScreen.header.backButton');
    // Leaving without a deposit opens the retention pop-up.
    await press('retention-modal.close');
    await expect(part('header.balance.value')).toHaveText(money(0));
    await player.looksUp('transactionHistory');
    await expect(page.getByText(texts.transactions.noTransactions)).toBeVisible();
    await player.looksUp('casinoBets');
    await expect(page.getByText(texts.bets.noBets)).toBeVisible();
  });
}
