import { NativeModules, Platform } from 'react-native';
import {
  ConversationOptions,
  Freshchat,
  FreshchatConfig,
  FreshchatNotificationConfig,
  FreshchatUser,
} from 'react-native-freshchat-sdk';
import type { SupportChat } from './types';

let started = false;
/** The latest calls about the player and the push token from before the start. */
const waiting = new Map<'player' | 'token', () => void>();

function onceStarted(subject: 'player' | 'token', job: () => void) {
  if (started) job();
  else waiting.set(subject, job);
}

export const supportChat: SupportChat = {
  start({ appId, appKey, domain }) {
    if (!appId || !appKey || started) return;
    const config = new FreshchatConfig(appId, appKey);
    config.domain = domain;
    Freshchat.init(config);
    const notifications = new FreshchatNotificationConfig();
    notifications.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
    notifications.importance = FreshchatNotificationConfig.NotificationImportance.HIGH;
    notifications.notificationSoundEnabled = true;
    Freshchat.setNotificationConfig(notifications);
    started = true;
    for (const job of waiting.values()) job();
    waiting.clear();
  },
  open(tag) {
    if (!started) return false;
    if (Platform.OS === 'ios') {
      // Our own module, see modules/support-chat: it opens the chat over a sheet too.
      NativeModules.SupportChat.open(tag);
    } else {
      const options = new ConversationOptions();
      options.tags = [tag];
      Freshchat.showConversations(options);
    }
    return true;
  },
  setPlayer(player) {
    onceStarted('player', () => {
      const user = Object.assign(new FreshchatUser(), player, { phoneCountryCode: '' });
      Freshchat.setUser(user, () => undefined);
    });
  },
  resetPlayer: () =>
    onceStarted('player', () => {
      Freshchat.dismissFreshchatViews();
      Freshchat.resetUser();
    }),
  setPushToken: (token) => onceStarted('token', () => Freshchat.setPushRegistrationToken(token)),
  async takeMessage(data) {
    if (!started) return false;
    const isOwn = await new Promise<boolean>((resolve) => Freshchat.isFreshchatNotification(data, resolve));
    if (isOwn) Freshchat.handlePushNotification(data);
    return isOwn;
  },
};
