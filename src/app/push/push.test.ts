import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { useDeviceId } from '@/entities/device';
import { useNotificationTokenStore } from '@/entities/notifications';
import { type Profile, useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import type { PushMessage } from '@/shared/platform/push';
import { setUpPush } from './setUpPush';
import { usePushRegistration } from './usePushRegistration';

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

test('the push token reaches the support chat and the store, also when it changes', async () => {
  const end = setUpPush();
  await settle();
  expect(seam.state.chatCalls).toEqual([['setPushToken', 'system-push-token']]);
  for (const listener of seam.state.tokenListeners) listener('next-token');
  expect(useNotificationTokenStore.getState().pushToken).toBe('next-token');
  end();
  expect([seam.state.tokenListeners.size, seam.state.pushListeners.size]).toEqual([0, 0]);
});

test.each([
  ['the player refuses', () => Object.assign(seam.state, { pushAllowed: false }), () => undefined],
  ['the root goes away meanwhile', () => undefined, (end: () => void) => end()],
])('no message listener is registered when %s', async (_, prepare, interrupt) => {
  prepare();
  interrupt(setUpPush());
  await settle();
  expect(seam.state.pushListeners.size).toBe(0);
});

test('the server learns whose device this is, also when the player changes', async () => {
  const link = jest.spyOn(apolloClient, 'mutate').mockResolvedValue({ data: {} });
  const links = () =>
    link.mock.calls.flatMap(([{ variables }]) => (variables?.input.userId ? [variables.input] : []));
  useNotificationTokenStore.setState({ pushToken: 'token' });
  useDeviceId.setState({ deviceId: 'device' });
  const { unmount } = renderHook(usePushRegistration);
  await settle();
  expect(links()).toEqual([]);
  for (const id of [1, 2]) {
    act(() => useProfile.setState({ profile: { id } as Profile }));
    await settle();
  }
  expect(links()).toEqual([1, 2].map((userId) => ({ deviceId: 'device', userId, fcmToken: 'token' })));
  unmount();
});
