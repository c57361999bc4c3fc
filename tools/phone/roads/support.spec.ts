import { signIn, test } from '../road';

test.use({
  settings: {
    BUILD: 'india',
    FRESHWORKS_CHAT_APP_ID: 'id',
    FRESHWORKS_CHAT_APP_KEY: 'key',
    FRESHWORKS_CHAT_DOMAIN: 'chat.example',
  },
});

const form = 'responsibleGaming.selfExclusion';

test('a self-exclusion that failed leads to the support chat, and no dialog covers it', async ({ phone }) => {
  await signIn(phone);
  await phone.open('menu/profile');
  await phone.press('profile.navigation.responsibleGambling');
  await phone.press(`${form}.period`);
  await phone.press(`${form}.period.modal.item.days30`);
  await phone.press(`${form}.reason`);
  await phone.press(`${form}.reason.modal.item.other`);
  await phone.type(`${form}.password`, 'Demo1234');
  await phone.press(`${form}.consent`);
  await phone.press(`${form}.submit`);
  await phone.part('responsibleGaming.confirmation.yes');
  phone.setAirplaneMode(true);
  await phone.press('responsibleGaming.confirmation.yes');
  await phone.press('responsibleGaming.confirmation.support');
  await phone.until(() => phone.presented.includes('the support chat'), 'the support chat');
});
