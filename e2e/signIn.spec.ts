import type { Page } from '@playwright/test';
import { expect, test } from './app';

const password = 'Demo1234';
const LOST_NETWORK = 'Something went wrong. Please, try again later';

/** Phones of the market of the application's own build, and an e-mail market. */
const POLAND = { country: 'PL', brand: 'tamsic' };

const fill = (page: Page, field: string, text: string) => page.getByTestId(field).fill(text);
const press = (page: Page, button: string) => page.getByTestId(button).click();

/** Enters the whole code into one cell, as the keyboard's autofill does. */
async function confirm(page: Page, step: string, code: string) {
  await fill(page, `${step}.code.input.0`, code);
  await press(page, `${step}.confirm.button`);
}

function countRequests(page: Page, operation: string) {
  let count = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.postData()?.includes(`"operationName":"${operation}"`))
      count += 1;
  });
  return () => count;
}

test('a phone number signs in by password, however slow the network, and gets what was asked for', async ({
  start,
  situation,
}) => {
  const page = await start({ link: 'exchange' });
  const button = 'auth.login.signIn.button';
  await fill(page, 'auth.login.contact.input', '9876543211');
  // Password managers look for this.
  await expect(page.getByTestId('auth.login.contact.input')).toHaveAttribute('autocomplete', 'username');
  await expect(page.getByTestId('auth.login.password.input')).toHaveAttribute(
    'autocomplete',
    'current-password',
  );
  await fill(page, 'auth.login.password.input', 'Wrong1234');
  await press(page, button);
  await expect(page.getByText('Incorrect credentials.')).toBeVisible();
  await expect(page.getByTestId(button)).toBeDisabled();

  await fill(page, 'auth.login.password.input', password);
  await situation('offline');
  await press(page, button);
  await expect(page.getByText(LOST_NETWORK)).toBeVisible();

  await situation('slow');
  const sent = countRequests(page, 'Login');
  await page.getByTestId(button).dblclick();
  await expect(page).toHaveURL('/exchange', { timeout: 20_000 });
  expect(sent()).toBe(1);
});

test('an address signs in by code, after a wrong, an expired and a last one', async ({
  start,
  situation,
}) => {
  const page = await start({ link: 'signIn', ...POLAND });
  await press(page, 'auth.login.type.switch.option.otp');
  await fill(page, 'auth.login.contact.input', 'excluded@demo.test');
  await press(page, 'auth.login.signIn.button');
  await expect(page.getByText('Your account is currently under self-exclusion.')).toBeVisible();

  await fill(page, 'auth.login.contact.input', 'player@demo.test');
  await press(page, 'auth.login.signIn.button');
  await confirm(page, 'auth.login.otp', '9999');
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await confirm(page, 'auth.login.otp', '0000');
  await expect(page.getByText('The code has expired')).toBeVisible();
  await page.keyboard.press('Escape');

  await situation('code-limit');
  await press(page, 'auth.login.signIn.button');
  await expect(page.getByText('Too many attempts.')).toBeVisible();
  await situation('');
  await fill(page, 'auth.login.contact.input', 'codes@demo.test');
  await press(page, 'auth.login.signIn.button');
  await confirm(page, 'auth.login.otp', '1234');
  // The first sign-in on a phone opens the deposit.
  await expect(page).toHaveURL('/deposit');
});

test('a player of the old platform goes on with a code after his password', async ({ start }) => {
  const page = await start({ link: 'signIn', ...POLAND });
  await fill(page, 'auth.login.contact.input', 'migrated@demo.test');
  await fill(page, 'auth.login.password.input', password);
  await page.getByTestId('auth.login.password.input').press('Enter');
  await expect(page.getByTestId('auth.login.otp.destination')).toContainText('migrated@demo.test');
  await confirm(page, 'auth.login.otp', '1234');
  await expect(page).toHaveURL('/deposit');
});

test('a phone number registers with a code, and is led on', async ({ start, situation }) => {
  const page = await start({ link: 'signUp' });
  await fill(page, 'auth.register.contact.input', '9000000001');
  await fill(page, 'auth.register.password.input', password);
  await expect(page.getByTestId('auth.register.signUp.button')).toBeDisabled();
  await press(page, 'auth.register.agreement.terms.checkbox');
  await press(page, 'auth.register.signUp.button');
  await confirm(page, 'auth.register.confirmation', '9999');
  await expect(page.getByText('Incorrect code')).toBeVisible();
  await situation('offline');
  await confirm(page, 'auth.register.confirmation', '1234');
  await expect(page.getByText(LOST_NETWORK)).toBeVisible();
  await situation('');
  await press(page, 'auth.register.confirmation.confirm.button');
  await expect(page).toHaveURL('/deposit');
});

test('an address registers at once, and one with an account is offered its recovery', async ({ start }) => {
  const page = await start({ link: 'signIn', ...POLAND });
  await press(page, 'auth.login.goToRegister.link');
  await fill(page, 'auth.register.contact.input', 'player@demo.test');
  await fill(page, 'auth.register.password.input', 'Wrong1234');
  // There is no room for the rules above the field.
  await expect(page.getByText('Password must contain:')).toBeInViewport({ ratio: 1 });
  await press(page, 'auth.register.agreement.terms.checkbox');
  await press(page, 'auth.register.signUp.button');
  await press(page, 'auth.register.recoverAccess.link');
  await expect(page.getByTestId('auth.recovery.contact.input')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  await fill(page, 'auth.register.contact.input', 'fresh@demo.test');
  await press(page, 'auth.register.signUp.button');
  await expect(page.getByText('A verification email has been sent')).toBeVisible();
  await expect(page).toHaveURL('/deposit');
});
