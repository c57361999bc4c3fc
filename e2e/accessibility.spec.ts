import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './app';
import { playerOn } from './player';

/**
 * Finds barriers for players with a screen reader or a keyboard. Colour contrast is left out: the colours belong to
 * the brands.
 */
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

/** Opens a link through the browser's history: reloading the application would take seconds for each screen. */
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
      // Content appears shortly after its screen.
      await page.waitForTimeout(1_000);
      expect.soft(await findBarriers(page), screen).toEqual([]);
    }
  });
}

/** Dialogs and sheets, with the buttons that open them. */
const OVER_SCREENS = {
  'withdrawals that can be taken back': ['promo', 'header.withdrawalReview.button'],
  'a bonus': ['promo', 'promoCard.details'],
  'the wheel': ['menu', 'menu-wheel-item'],
  'a filter': ['menu/profile', 'profile.navigation.casinoBets', 'bets.casino.header.filter.button'],
  'a list of banks': ['deposit', 'payment.field.bank'],
  // Closes the list, then leaves the deposit.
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
    // It opens with an animation.
    await page.waitForTimeout(500);
    expect.soft(await findBarriers(page), name).toEqual([]);
    await page.keyboard.press('Escape');
    await expect(dialog).toBeHidden();
  }
});

/** Uses the page by keyboard alone: moves the focus from one element to the next, through visible ones only. */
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
  // The pressed button is gone, so the focus moves to the title of the next step.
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
  // Coming back from another screen restores the focus.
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
