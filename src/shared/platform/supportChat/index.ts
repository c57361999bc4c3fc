import {
  ConversationOptions,
  Freshchat,
  FreshchatConfig,
  FreshchatNotificationConfig,
  FreshchatUser,
} from 'react-native-freshchat-sdk';
import type { SupportChat } from './types';

let started = false;
/** What was last said of the player, of the push token and of notifications before the start. */
const waiting = new Map<'player' | 'token' | 'options', () => void>();

function onceStarted(subject: 'player' | 'token' | 'options', job: () => void) {
  if (started) job();
  else waiting.set(subject, job);
}

export const supportChat: SupportChat = {
  start({ appId, appKey, domain }) {
    if (!appId || !appKey || started) return;
    const config = new FreshchatConfig(appId, appKey);
    config.domain = domain;
    Freshchat.init(config);
    started = true;
    for (const job of waiting.values()) job();
    waiting.clear();
  },
  open(tag) {
    if (!started) return;
    const options = new ConversationOptions();
    options.tags = [tag];
    Freshchat.showConversations(options);
  },
  setPlayer(player) {
    onceStarted('player', () => {
      const user = Object.assign(new FreshchatUser(), player, { phoneCountryCode: '' });
      Freshchat.setUser(user, () => undefined);
    });
  },
  resetPlayer: () => onceStarted('player', () => Freshchat.resetUser()),
  setPushToken: (token) => onceStarted('token', () => Freshchat.setPushRegistrationToken(token)),
  setNotificationOptions() {
    onceStarted('options', () => {
      const options = new FreshchatNotificationConfig();
      options.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
      options.importance = FreshchatNotificationConfig.NotificationImportance.HIGH;
      options.notificationSoundEnabled = true;
      Freshchat.setNotificationConfig(options);
    });
  },
  async takeMessage(data) {
    if (!started) return false;
    const isOwn = await new Promise<boolean>((resolve) => Freshchat.isFreshchatNotification(data, resolve));
    if (isOwn) Freshchat.handlePushNotification(data);
    return isOwn;
  },
};
