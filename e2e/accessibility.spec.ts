import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './app';
import { playerOn } from './player';

/** What would keep a player out who hears the screen or uses a keyboard. Colours are the brands' own. */
async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate(async () => {
    const { axe } = window as unknown as { axe: typeof import('axe-core') };
    // The spinner has no name in a browser; phones name it themselves.
    const context = { exclude: '[role=progressbar]:not([aria-label])' };
    const { violations } = await axe.run(context, { rules: { 'color-contrast': { enabled: false } } });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  });
}

const SCREENS = {
  '': 'home sport casino casino/slots game/the-honest-pirate provider/Tidewell promo menu help-center/account terms signIn signUp',
  'player@demo.test':
    'home casino promo exchange menu profile menu/profile/personalArea menu/profile/kyc ?withdrawal deposit deposit/success',
};

/** Follows a link as the browser's own history does: starting the application anew would cost each screen seconds. */
const follow = (page: Page, link: string) =>
  page.evaluate((path) => {
    history.pushState(null, '', path);
    dispatchEvent(new PopStateEvent('popstate'));
  }, `/${link}`);

for (const [player, screens] of Object.entries(SCREENS)) {
  test(`${player || 'a visitor'} meets no barrier on any screen that a link opens`, async ({ start }) => {
    const page = await start({ player });
    await page.waitForFunction(() => history.state?.id);
    for (const screen of screens.split(' ')) {
      await follow(page, screen);
      await page.waitForFunction(() => history.state?.id);
      // Content comes a moment after its screen.
      await page.waitForTimeout(1_000);
      expect.soft(await findBarriers(page), screen).toEqual([]);
    }
  });
}

/** What opens over a screen, and the buttons that open it. */
const OVER_SCREENS = {
  'withdrawals that can be taken back': ['promo', 'header.withdrawalReview.button'],
  'a bonus': ['promo', 'promoCard.details'],
  'the wheel': ['menu', 'menu-wheel-item'],
  'a filter': ['menu/profile', 'profile.navigation.casinoBets', 'bets.casino.header.filter.button'],
  'a list of banks': ['deposit', 'payment.field.bank'],
  // The list is closed, the deposit left.
  'an invitation to come back': [undefined, 'depositScreen.header.backButton'],
};

test('a player meets no barrier in anything that opens over a screen', async ({ start }) => {
  const page = await start({ player: 'player@demo.test', country: 'PL' });
  const { press } = playerOn(page, {});
  await page.waitForFunction(() => history.state?.id);
  for (const [name, [link, ...buttons]] of Object.entries(OVER_SCREENS)) {
    if (link) await follow(page, link);
    for (const button of buttons) if (button) await press(button);
    const dialog = page.getByRole('dialog', { name: /./ });
    await expect(dialog).toBeVisible();
    expect(
      await dialog.evaluate((box) => box.contains(document.activeElement)),
      `${name} has the focus`,
    ).toBe(true);
    // It comes up in a moment.
    await page.waitForTimeout(500);
    expect.soft(await findBarriers(page), name).toEqual([]);
    await page.keyboard.press('Escape');
    await expect(dialog).toBeHidden();
  }
});

/** A player without a pointer: he goes from one thing to the next, and only through what he sees. */
function keyboardOn(page: Page) {
  const { part } = playerOn(page, {});
  const press = (key: string) => page.keyboard.press(key);
  const reach = async (id: string, step = 'Tab') => {
    await expect(part(id)).toBeVisible();
    let isThere = false;
    while (!isThere) {
      await press(step);
      expect(await page.locator('[aria-hidden="true"] :focus').count(), 'the focus is out of sight').toBe(0);
      isThere = await part(id).evaluate((element) => element === document.activeElement);
    }
  };
  return {
    part,
    press,
    reach,
    async write(id: string, text: string) {
      await reach(id);
      await page.keyboard.type(text);
    },
    async follow(id: string) {
      await reach(id);
      await press('Enter');
    },
  };
}

test('a new player gets in and looks at a bonus by keyboard alone', async ({ start }) => {
  const page = await start({ link: 'signIn' });
  const { part, press, reach, write, follow } = keyboardOn(page);

  await follow('auth.login.goToRegister.link');
  await write('auth.register.contact.input', '9000000003');
  await write('auth.register.password.input', 'Demo1234');
  await reach('auth.register.agreement.terms.checkbox');
  await press('Space');
  await follow('auth.register.signUp.button');
  // The button is gone: the next step is read from its title on.
  await expect(page.locator('h1:focus')).toBeVisible();
  await write('auth.register.confirmation.code.input.0', '1234');
  await follow('auth.register.confirmation.confirm.button');

  await follow('depositScreen.header.backButton');
  await expect(page.getByRole('dialog', { name: /./ })).toBeVisible();
  await press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await reach('navigation.tabbar.promo', 'Shift+Tab');
  await press('Space');
  await follow('promoCard.details');
  await expect(page.getByRole('dialog', { name: /./ })).toBeVisible();
  await press('Escape');
  await expect(part('promoCard.details')).toBeFocused();
});

test('a player signs in, withdraws, finds it in the history and takes it back by keyboard alone', async ({
  start,
}) => {
  const page = await start({ link: 'signIn' });
  const { part, press, reach, write, follow } = keyboardOn(page);
  await write('auth.login.contact.input', '9876543211');
  await write('auth.login.password.input', 'Demo1234');
  await press('Enter');
  await reach('depositScreen.header.backButton', 'Shift+Tab');
  await press('Enter');
  await expect(page.getByRole('dialog', { name: /./ })).toBeVisible();
  await press('Escape');

  await follow('header.profile.button');
  await follow('profile.navigation.withdrawal');
  await follow('withdrawals.request.button');
  // Who comes back from another screen goes on from where he left.
  await follow('withdrawal.allMethods');
  await follow('paymentMethod.withdrawal-bank-direpay');
  await expect(part('withdrawal.allMethods')).toBeFocused();
  await write('withdrawal.amount', '1500');
  await follow('withdrawal.submit');

  const newest = part('withdrawals.list.item.700001');
  await expect(newest).toContainText('1,500.00');
  await follow('withdrawals.list.item.700001.cancel.button');
  await follow('withdrawalCancel.confirm');
  await expect(newest).toContainText('Cancelled');
});
