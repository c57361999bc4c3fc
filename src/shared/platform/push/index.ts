import {
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import notifee, { AndroidImportance, AndroidStyle, type Event, EventType } from 'react-native-notify-kit';
import { hasFirebase } from '../firebase';
import { requestUserPermission } from './requestUserPermission';
import type { Push, PushMessage } from './types';

const read = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  imageUrl: notification?.android?.imageUrl,
  data: data ?? {},
});

const nothing = () => undefined;

export const push: Push = {
  requestUserPermission,
  getFcmToken: async () => (hasFirebase() ? await getToken(getMessaging()) : ''),
  async getSystemToken() {
    // Only iPhones have the first.
    return (hasFirebase() && (await getAPNSToken(getMessaging()))) || push.getFcmToken();
  },
  onTokenRefresh: (listener) => (hasFirebase() ? onTokenRefresh(getMessaging(), listener) : nothing),
  onMessage: (listener) =>
    hasFirebase() ? onMessage(getMessaging(), (message) => listener(read(message))) : nothing,
  setBackgroundHandler(handler) {
    if (hasFirebase()) setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message)));
  },
  async getInitialData() {
    const remote = hasFirebase() ? await getInitialNotification(getMessaging()) : null;
    return remote?.data ?? (await notifee.getInitialNotification())?.notification.data ?? null;
  },
  onOpened(listener) {
    const pressed = ({ type, detail }: Event) => {
      if (type === EventType.PRESS) listener(detail.notification?.data ?? {});
    };
    const stopRemote = hasFirebase()
      ? onNotificationOpenedApp(getMessaging(), ({ data }) => listener(data ?? {}))
      : nothing;
    const stopLocal = notifee.onForegroundEvent(pressed);
    // A notification shown in the foreground may be pressed later, in the background.
    notifee.onBackgroundEvent(async (event) => pressed(event));
    return () => {
      stopRemote();
      stopLocal();
    };
  },
  async createChannel(channel) {
    await notifee.createChannel({ ...channel, importance: AndroidImportance.HIGH, sound: 'default' });
  },
  async show({ channelId, title, body, picture, data }) {
    await notifee.displayNotification({
      title,
      body,
      // The library's type also allows numbers and objects; the service sends strings only.
      data: data as Record<string, string>,
      android: {
        channelId,
        smallIcon: 'ic_notification',
        pressAction: { id: 'default' },
        ...(picture && {
          largeIcon: picture,
          style: { type: AndroidStyle.BIGPICTURE, picture, largeIcon: null },
        }),
      },
      ios: picture ? { attachments: [{ url: picture }] } : {},
    });
  },
};

export type { PushData, PushMessage } from './types';
