import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app';

const contact = (page: Page) => page.getByTestId('gallery.ContactInput');
const amount = (page: Page) => page.getByTestId('gallery.AmountInput');
const cell = (page: Page, index: number) => page.getByTestId(`gallery.VerificationCodeInput.input.${index}`);

/** Puts a whole text in at once, as the clipboard and the browser's autofill do. */
async function put(page: Page, field: Locator, text: string) {
  await field.focus();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.insertText(text);
}

test('what a player types at full speed, pastes or lets the browser fill in arrives whole', async ({
  start,
}) => {
  const page = await start({ link: 'gallery/inputs' });

  await contact(page).focus();
  await page.keyboard.type('9876543210');
  await expect(contact(page)).toHaveValue('+91 98765 43210');
  await put(page, contact(page), '+91 (98111) - 22222');
  await expect(contact(page)).toHaveValue('+91 98111 22222');

  const phone = page.getByTestId('gallery.ContactInput, phone');
  await phone.focus();
  await page.keyboard.type('9811122222');
  // A digit that is corrected in the middle stays there.
  for (let press = 0; press < 6; press++) await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('3');
  await expect(phone).toHaveValue('+91 98113 22222');

  await amount(page).focus();
  await page.keyboard.type('1234567');
  await expect(amount(page)).toHaveValue('₹\u00a012,34,567');
  await page.keyboard.press('Home');
  await page.keyboard.press('Backspace');
  await expect(amount(page)).toHaveValue('₹\u00a01,23,456');
  await put(page, amount(page), '700');
  await expect(amount(page)).toHaveValue('₹\u00a0700');
  await amount(page).blur();
  await amount(page).fill('1500');
  await expect(amount(page)).toHaveValue('₹\u00a01,500');

  await cell(page, 0).focus();
  await page.keyboard.type('1234');
  for (const index of [0, 1, 2, 3]) await expect(cell(page, index)).toHaveValue(String(index + 1));
  await put(page, cell(page, 1), '9');
  await expect(cell(page, 1)).toHaveValue('9');
  await expect(cell(page, 2)).toBeFocused();
  await put(page, cell(page, 2), '5678');
  for (const index of [0, 1, 2, 3]) await expect(cell(page, index)).toHaveValue(String(index + 5));
});
