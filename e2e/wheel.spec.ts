import { expect, test } from './app';

test('a player spins the wheel; what he wins survives a restart in mid-turn', async ({ start }) => {
  const page = await start({ link: 'menu', player: 'player@demo.test' });
  await page.getByTestId('menu-wheel-item').click();
  await page.getByTestId('wheel-spin-button').click();
  await page.waitForTimeout(1_000);

  // Each frame may change the rotation only: anything else would make the animation stutter on a slow phone.
  const changes = await page.getByTestId('wheel-disc').evaluate(async (disc) => {
    const seen = new Set<string>();
    const observer = new MutationObserver((records) => {
      for (const { type, attributeName, target } of records)
        seen.add(`${(target as HTMLElement).dataset?.testid}: ${attributeName ?? type}`);
    });
    const sheet = disc.closest('[role=dialog]') ?? document.body;
    observer.observe(sheet, { subtree: true, childList: true, attributes: true, characterData: true });
    await new Promise((resolve) => setTimeout(resolve, 1_500));
    return [...seen];
  });
  expect(changes).toEqual(['wheel-disc-sectors: style']);

  await page.reload();
  await page.getByTestId('menu-wheel-item').click();
  await expect(page.getByTestId('wheel-result-prize')).toHaveText('10 free spins');
  await page.getByTestId('wheel-result-close').click();
  await page.getByTestId('menu-wheel-item').click();
  await expect(page.getByTestId('wheel-spin-hint')).toHaveText('Available spins: 2');
});
