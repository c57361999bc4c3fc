import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** The page's address once the application has written it from what is on screen. */
async function address(page: Page) {
  await page.waitForFunction(() => history.state?.id);
  return decodeURIComponent(new URL(page.url()).pathname);
}

test('every kind of link starts the application at its screen', async ({ start }) => {
  test.slow();
  const page = await start({ player: 'player@demo.test' });
  for (const [link, screen] of [
    ['home', '/home'],
    ['sport/football', '/sport'],
    ['games/slots', '/casino/slots'],
    ['casino/category/slots', '/casino/category/slots'],
    ['game/lucky-seven', '/game/lucky-seven'],
    ['provider/Nova', '/provider/Nova'],
    ['promo?bonusId=12', '/promo/12'],
    ['exchange', '/exchange'],
    ['menu', '/menu'],
    ['profile', '/menu/profile'],
    ['menu/profile/personalArea', '/menu/profile/personalArea'],
    ['menu/profile/kyc', '/menu/profile/kyc'],
    ['profile/verify-email?token=demo', '/menu/profile/verify-email'],
    ['?withdrawal', '/menu/profile/withdrawalRequest'],
    ['help-center', '/menu/helpCenter'],
    ['help-center/faq', '/menu/helpCenter/faq'],
    ['?deposit', '/deposit'],
    ['deposit/success', '/deposit/success'],
    ['terms', '/page/terms'],
  ] as const) {
    await page.goto(`/${link}`);
    expect([link, await address(page)]).toEqual([link, screen]);
  }
});

test('a pressed notification leads on, and the browser leads back', async ({ start }) => {
  const page = await start({ player: 'player@demo.test', link: 'casino/slots' });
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
    await receive('orvane://page/vip');
    await expect(page).toHaveURL('/page/vip', { timeout: 500 });
  }).toPass();
  await receive('https://elsewhere.example/menu');
  await receive('orvane://deposit');
  await expect(page).toHaveURL('/deposit');
  await page.goBack();
  await expect(page).toHaveURL('/page/vip');
  await page.goBack();
  await expect(page).toHaveURL('/casino/slots');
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
