import { expect, test } from './app';

/** Links as the site, the server and push messages write them, with the address of the screen that they open. */
const LINKS = {
  home: '/home',
  'sport/football': '/sport',
  'games/slots': '/casino/slots',
  // The lobby removes the category from its address, so that the same link opens it again.
  'casino/category/slots': '/casino',
  'game/lucky-seven': '/game/lucky-seven',
  'provider/Nova': '/provider/Nova',
  // A bonus is shown once for each link.
  'promo?bonusId=12': '/promo',
  exchange: '/exchange',
  menu: '/menu',
  profile: '/menu/profile',
  'menu/profile/personalArea': '/menu/profile/personalArea',
  'menu/profile/kyc': '/menu/profile/kyc',
  // The player's address is confirmed already.
  'profile/verify-email?token=demo': '/home',
  '?withdrawal': '/menu/profile/withdrawalRequest',
  'help-center': '/menu/helpCenter',
  'help-center/faq': '/menu/helpCenter/faq',
  '?deposit': '/deposit',
  'deposit/success': '/deposit/success',
  terms: '/page/terms',
};

test('a link starts the application at its screen', async ({ start }) => {
  const page = await start({ player: 'player@demo.test' });
  for (const link of ['games/slots', '?withdrawal', 'help-center/faq', 'deposit/success', 'terms'] as const) {
    await page.goto(`/${link}`);
    // From now on the address matches the screen.
    await page.waitForFunction(() => history.state?.id);
    await expect(page).toHaveURL(LINKS[link]);
  }
});

test('a link to a category shows it when the lobby stands in the first frame', async ({ start }) => {
  const page = await start({ link: 'casino' });
  await page.waitForFunction(() => localStorage.getItem('mobile:cms.page.v2./games'));
  await page.goto('/casino/category/fruits');
  await expect(page.getByTestId('lobby-category-games-screen')).toBeVisible();
});

test('pressed notifications open every screen of the link table, and the browser leads back', async ({
  start,
}) => {
  const page = await start({ player: 'player@demo.test' });
  // The system's notification, pressed as soon as it is shown.
  await page.addInitScript(`
    window.Notification = class {
      static requestPermission = async () => 'granted';
      set onclick(press) { setTimeout(press); }
    };
  `);
  await page.reload();
  const receive = (deeplink: string) =>
    page.evaluate(
      (data) => {
        dispatchEvent(new CustomEvent('push-message', { detail: { title: 'Bonus', data } }));
      },
      { deeplink },
    );
  await expect(async () => {
    await receive('orvane://promo');
    await expect(page).toHaveURL('/promo', { timeout: 500 });
  }).toPass();

  for (const [link, address] of Object.entries(LINKS)) {
    await receive(`orvane://${link}`);
    await expect(page).toHaveURL(address);
  }
  await receive('https://elsewhere.example/menu');
  await receive('orvane://deposit');
  await expect(page).toHaveURL('/deposit');
  // Goes back to the deposit, which is still open below the last page.
  await page.goBack();
  await expect(page).toHaveURL('/menu/helpCenter/faq');
});

test('a link that needs a player leads to the sign-in first, and the exchange opens after it', async ({
  start,
}) => {
  const page = await start({ country: 'AU', link: 'menu/profile/kyc' });
  await expect(page).toHaveURL('/signIn');
  await page.goto('/exchange');
  await expect(page).toHaveURL('/signIn');
  await page.getByTestId('auth.login.contact.input').fill('player@demo.test');
  await page.getByTestId('auth.login.password.input').fill('Demo1234');
  await page.getByTestId('auth.login.signIn.button').click();
  await expect(page).toHaveURL('/exchange');
});

test('links of the server lead to their screens: a text on a form, a row of the menu', async ({ start }) => {
  const page = await start({ link: 'signUp' });
  await page.getByRole('link', { name: 'rules and terms' }).click();
  await expect(page).toHaveURL('/page/terms');
  await page.goBack();
  await expect(page).toHaveURL('/signUp');
  await page.goto('/menu');
  await page.getByText('VIP club').click();
  await expect(page).toHaveURL('/page/vip');
  await page.goto('/page/tournaments');
  await page.frameLocator('iframe').getByRole('link', { name: 'Rules and terms' }).click();
  await expect(page).toHaveURL('/page/terms');
});
