import { expect } from '@playwright/test';
import { signIn, test } from '../road';

test('a title has the same place on all screens, also on those that an iPhone shows as sheets', async ({
  phone,
}) => {
  const check = async (title: string) => expect.soft(await phone.spaceAbove(title), title).toBe(16);
  await phone.press('header.signIn.button');
  await check('Log in to your account');
  await phone.open('home');
  await signIn(phone, '9876543212');
  await phone.open('menu/profile/withdrawalRequest');
  await phone.press('requiredConfirmationCard.button');
  await check('Phone confirmation');
  await phone.open('deposit');
  await check('Deposit');
  // A page over a sheet is another sheet, over the tabs it is none.
  await phone.open('page/terms');
  await check('Rules and terms');
  await phone.open('home');
  await phone.open('page/terms');
  await check('Rules and terms');
});

test('a toast shows over a sheet', async ({ phone }) => {
  await signIn(phone);
  await phone.open('deposit');
  await phone.part('paymentGuideButton');
  phone.setAirplaneMode(true);
  await phone.press('paymentGuideButton');
  await phone.part('toast');
});
