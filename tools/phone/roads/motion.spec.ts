import { expect } from '@playwright/test';
import { signIn, test } from '../road';

test('what moves without end rests behind other screens and tabs, and goes on each time', async ({
  phone,
}) => {
  const { open, press, countMoving } = phone;
  await signIn(phone);
  const expectMoving = (...parts: [ticker: number, rim: number]) =>
    expect
      .poll(async () => [
        await countMoving('ticker.line'),
        await countMoving('header.withdrawalReview.animatedBorder'),
      ])
      .toEqual(parts);

  await expectMoving(1, 1);
  await press('game-card.the-honest-pirate');
  await expectMoving(0, 0);
  await open('home');
  await expectMoving(1, 1);
  // Each tab has a header of its own.
  await open('promo');
  await expectMoving(0, 1);
  await open('home');
  await expectMoving(1, 1);

  // The player leaves and comes back within a moment, or comes back and leaves.
  for (const away of ['promo', 'deposit']) {
    void open(away);
    await open('home');
    await expectMoving(1, 1);
    await open(away);
    void open('home');
    await open(away);
    await expectMoving(0, away === 'promo' ? 1 : 0);
  }
});
