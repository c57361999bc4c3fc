import { expect, test } from './app';

test('a player follows his bonuses: what he has wagered, one that he accepts, one that he gives up', async ({
  start,
  situation,
}) => {
  const page = await start({ link: 'promo', player: 'player@demo.test' });
  const card = (id: number) => page.getByTestId(`promoCard.USER.${id}`);
  const details = page.getByTestId('promoModal');
  const toast = (text: string) => expect(page.getByText(text)).toBeVisible();

  await card(9001).getByTestId('promoCard.details').click();
  await expect(details).toContainText('₹ 38,600.00 / ₹ 60,000.00');
  await expect(details).toContainText('64%');
  await page.getByTestId('promoModal.close').click();

  // Its answer gets lost, but the server has done it.
  await situation('lost:ApplyBonus');
  await card(9002).getByTestId('promoCard.details').click();
  await page.getByTestId('promoModal.apply').click();
  await toast('Bonus successfully applied');
  await expect(details).toContainText('Awaiting Free Spins');
  await page.getByTestId('promoModal.close').click();

  await card(9003).getByTestId('promoCard.details').click();
  await page.getByTestId('promoModal.cancel').click();
  await page.getByTestId('promoModal.confirmCancel').click();
  await toast('Bonus successfully cancelled');
  await expect(details).toBeHidden();
  await expect(card(9003)).toContainText('Cancelled');
});
