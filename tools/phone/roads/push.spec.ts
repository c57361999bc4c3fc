import { expect } from '@playwright/test';
import { test } from '../road';

// A package with Firebase's files, and with keys for the services that are told about messages.
test.use({
  settings: {
    BUILD: 'india',
    GOOGLE_SERVICES_JSON: 'google-services.json',
    APPSFLYER_ID: 'key',
    APPSFLYER_APP_ID: '123',
    APPMETRICA_API_KEY: 'key',
    FRESHWORKS_CHAT_APP_ID: 'id',
    FRESHWORKS_CHAT_APP_KEY: 'key',
    FRESHWORKS_CHAT_DOMAIN: 'chat.example',
  },
});

test('a push message shows a notification, which opens a bonus', async ({ phone }) => {
  await phone.see('Join now');
  // The application subscribes shortly after its first screen.
  const notification = await phone.until(() => {
    phone.receivePush({
      title: 'Hello',
      body: 'A gift',
      picture: 'https://cdn.example/gift.png',
      data: { deeplink: 'orvane://promo' },
    });
    return phone.notifications[0];
  }, 'a notification');
  expect(notification.title).toBe('Hello');
  phone.pressNotification(notification);
  await phone.see('Promotions & Bonuses');
});
