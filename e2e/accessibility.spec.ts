import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, test } from './app';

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

for (const [player, screens] of Object.entries(SCREENS)) {
  test(`${player || 'a visitor'} meets no barrier on any screen that a link opens`, async ({ start }) => {
    test.slow();
    const page = await start({ player });
    for (const screen of screens.split(' ')) {
      await page.goto(`/${screen}`);
      await page.waitForFunction(() => history.state?.id);
      // Content comes a moment after its screen.
      await page.waitForTimeout(1_500);
      expect.soft(await findBarriers(page), screen).toEqual([]);
    }
  });
}
