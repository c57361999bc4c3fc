import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** Whether a touch would hit this element and nothing above it. */
const isOnTop = (page: Page, testId: string) =>
  page.getByTestId(testId).evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

test('a toast appears above dialogs, the focus stays in the last one, and back closes the topmost', async ({
  start,
}) => {
  const page = await start({ link: 'gallery/kit-dialogs' });
  await page.getByTestId('kit.open.sheet').click();
  await page.getByTestId('kit.sheet.apply.button').click();
  await page.getByTestId('kit.dialog.toast').click();
  await expect.poll(() => isOnTop(page, 'toast.text')).toBe(true);
  await page.getByTestId('toast.close').click();
  await page.getByTestId('kit.dialog.another').click();

  const dialog = page.getByRole('dialog').filter({ has: page.getByTestId('noDepositsWithdrawal.title') });
  await expect(dialog).toHaveAttribute('aria-modal', 'true');
  for (let step = 0; step < 5; step++) {
    await page.keyboard.press('Tab');
    expect(await dialog.evaluate((element) => element.contains(document.activeElement))).toBe(true);
  }

  await page.keyboard.press('Escape');
  await expect(page.getByTestId('noDepositsWithdrawal.title')).toBeHidden();
  await expect(page.getByTestId('kit.dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('kit.dialog')).toBeHidden();
  await expect(page.getByTestId('kit.sheet')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('kit.sheet')).toBeHidden();
});

for (const [what, section, trigger] of [
  ['the pulse of the placeholders', 'kit-skeletons', undefined],
  ["a toast's bar", 'kit-dialogs', 'kit.toast.success'],
] as const) {
  test(`${what} runs without a React warning`, async ({ start }) => {
    const page = await start({ link: `gallery/${section}` });
    // React reports every render to developer tools.
    await page.addInitScript(() => {
      const tools = { draws: 0, supportsFiber: true, renderers: new Map(), inject: () => 1 };
      const onCommitFiberRoot = () => tools.draws++;
      Object.assign(globalThis, {
        __REACT_DEVTOOLS_GLOBAL_HOOK__: Object.assign(tools, {
          onCommitFiberRoot,
          onCommitFiberUnmount() {},
        }),
      });
    });
    await page.reload();
    if (trigger) await page.getByTestId(trigger).click();

    if (trigger) await page.getByTestId('toast').waitFor();
    const seen = await page.evaluate(async () => {
      const pulsing = (document.getAnimations()[0]?.effect as KeyframeEffect | undefined)?.target;
      const element = document.querySelector('[style*="scaleX"]') ?? pulsing ?? document.body;
      const tools = Reflect.get(globalThis, '__REACT_DEVTOOLS_GLOBAL_HOOK__');
      const before = tools.draws;
      const looks = new Set<string>();
      for (let frame = 0; frame < 20; frame++) {
        const { opacity, transform } = getComputedStyle(element);
        looks.add(opacity + transform);
        await new Promise(requestAnimationFrame);
      }
      return { isWatched: before > 0, isMoving: looks.size > 10, draws: tools.draws - before };
    });
    expect(seen).toEqual({ isWatched: true, isMoving: true, draws: 0 });
  });
}

test('placeholders that came one after the other pulse in step', async ({ start }) => {
  const page = await start({ link: 'gallery/kit-skeletons' });
  const looks = () =>
    page.evaluate(() => {
      const pulses = document
        .getAnimations()
        .map(({ effect }) => (effect as KeyframeEffect).target as Element);
      return {
        isMany: pulses.length > 5,
        different: new Set(pulses.map((one) => getComputedStyle(one).opacity)).size,
      };
    });
  await expect.poll(looks).toEqual({ isMany: true, different: 1 });
});
