import { seam } from '@test/seam';
import { settle } from '@test/server';
import { AppRegistry } from 'react-native';
import { supportChat } from '@/shared/platform/supportChat';
import { startApplication } from './startApplication';

// A start without a screen.
jest.mock('@/app', () => ({}));

test('a push to the closed application reaches the support chat, which starts for it', async () => {
  const take = jest.spyOn(supportChat, 'takeMessage');
  startApplication();
  const message = { data: { source: 'chat' } };
  AppRegistry.startHeadlessTask(1, 'ReactNativeFirebaseMessagingHeadlessTask', message);
  await settle();
  expect(seam.state.chatCalls).toEqual([['start', expect.anything()]]);
  expect(take).toHaveBeenCalledWith(message.data);
});
