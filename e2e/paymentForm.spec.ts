import type { Page } from '@playwright/test';
import { expect, test } from './app';

/** Presses Tab until the element has the focus. */
async function tabTo(page: Page, testId: string) {
  for (let press = 0; press < 12; press++) {
    await page.keyboard.press('Tab');
    const focused = await page.evaluate(() => document.activeElement?.getAttribute('data-testid'));
    if (focused === testId) return;
  }
  throw new Error(`the Tab key does not lead to ${testId}`);
}

test('a payment form is filled in and sent by keyboard alone', async ({ start }) => {
  const page = await start({ link: 'gallery/payment-form' });
  const field = (name: string) => `payment.field.${name}`;
  await page.getByTestId('payment.submit').waitFor();

  const type = async (name: string, text: string) => {
    await tabTo(page, field(name));
    await page.keyboard.type(text);
  };
  /** Opens the list, searches where that is possible, and takes the first row. */
  const choose = async (name: string, value: string, search?: string) => {
    await tabTo(page, field(name));
    await page.keyboard.press('Enter');
    const row = `${field(name)}.modal.item.${value}`;
    if (search) {
      await expect(page.getByTestId(`${field(name)}.modal.search`)).toBeFocused();
      await page.keyboard.type(search);
    }
    await tabTo(page, row);
    await page.keyboard.press('Enter');
    await expect(page.getByTestId(row)).toHaveCount(0);
  };

  await tabTo(page, 'payment.amount');
  await page.keyboard.type('1500');
  await type('firstName', 'Tara');
  await type('lastName', 'Rao');
  await type('dateOfBirth', '17041991');
  await choose('country', 'IN', 'india');
  await type('state', 'Goa');
  await type('city', 'Panaji');
  await type('street', 'Main St 5');
  await type('postcode', '403 001');
  await choose('playerIdentity', 'PASSPORT');
  await type('playerIdentity.docId', 'a1234567');
  await choose('bank', 'hdfc', 'hdfc');
  await type('accountNumber', '1234 5678 9012');
  await type('holderName', 'Tara Rao');
  await type('phone', '9876543210');
  await type('email', 'tara@rao.in');
  await tabTo(page, 'payment.submit');
  await page.keyboard.press('Enter');

  await expect(page.getByTestId('toast.text')).toContainText('"postcode":"403001"');
});
