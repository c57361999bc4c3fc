import { seam } from '@test/seam';
import { useNotificationTokenStore } from '@/entities/notifications';
import type { PushMessage } from '@/shared/platform/push';
import { setUpPush } from './setUpPush';

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test.each<[string, PushMessage, { picture?: string } | undefined]>([
  ['text', { title: 'Bonus', data: {} }, { picture: undefined }],
  ['no text', { imageUrl: 'a.png', data: { deeplink: 'orvane://promo' } }, undefined],
  ['two pictures', { body: 'Win', imageUrl: 'a.png', data: { imageUrl: 'b.png' } }, { picture: 'a.png' }],
  ['a picture in the data', { body: 'Win', data: { imageUrl: 'b.png' } }, { picture: 'b.png' }],
  ['a picture that is none', { body: 'Win', data: { imageUrl: 5 } }, { picture: undefined }],
  ['a word from support', { title: 'Support', data: { source: 'chat' } }, undefined],
])('a message in the foreground with %s', async (_, message, shown) => {
  seam.state.isChatMessage = ({ source }) => source === 'chat';
  const end = setUpPush();
  await settle();
  seam.deliverPush(message);
  await settle();
  end();
  const { title, body, data } = message;
  expect(seam.state.shownNotifications).toEqual(
    shown ? [{ channelId: 'default', title, body, data, ...shown }] : [],
  );
});

test('the address of the installation is known to the chat and the store, which follows its changes', async () => {
  const end = setUpPush();
  await settle();
  expect(seam.state.chatCalls).toEqual([['setPushToken', 'push-token']]);
  for (const listener of seam.state.tokenListeners) listener('next-token');
  expect(useNotificationTokenStore.getState().pushToken).toBe('next-token');
  end();
  expect([seam.state.tokenListeners.size, seam.state.pushListeners.size]).toEqual([0, 0]);
});

test.each([
  ['the player refuses', () => Object.assign(seam.state, { pushAllowed: false }), () => undefined],
  ['the root goes away meanwhile', () => undefined, (end: () => void) => end()],
])('nothing listens when %s', async (_, prepare, interrupt) => {
  prepare();
  interrupt(setUpPush());
  await settle();
  expect(seam.state.pushListeners.size).toBe(0);
});
