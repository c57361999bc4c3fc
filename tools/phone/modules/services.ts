import type { PhoneParts, System } from '../phone';

export type Notification = { title?: string; data?: object; android?: { channelId?: string } };
export type PushMessage = { title?: string; body?: string; picture?: string; data: Record<string, string> };

/** Firebase, notifications, attribution, analytics and support chat. */
export const services = ({ system, notifications, hasFirebase, fail, present }: PhoneParts) => {
  const app = {
    appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
    options: { apiKey: 'key', appId: '1:1:android:1', messagingSenderId: '1', projectId: 'project' },
  };
  const channels = new Set<string>();
  const openChat = () => present('the support chat');
  return {
    // A package with Firebase's files has one application, any other none.
    NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: hasFirebase ? [app] : [], FIREBASE_RAW_JSON: '{}' },
    NativeRNFBTurboMessaging: {
      isAutoInitEnabled: true,
      ...(system === 'ios' && { isRegisteredForRemoteNotifications: true }),
      getToken: async () => 'push-token-1',
      getAPNSToken: async () => 'apns-token-1',
    },
    NativeRNFBTurboAnalytics: { getAppInstanceId: async () => 'instance-1' },
    // NotifeeApiModule.kt and NotifeeApiModule.mm
    NotifeeApiModule: {
      ANDROID_API_LEVEL: system === 'ios' ? 0 : 34,
      requestPermission: async () => ({ authorizationStatus: 1 }),
      createChannel: async ({ id }: { id: string }) => void channels.add(id),
      async displayNotification(notification: Notification) {
        const channel = notification.android?.channelId ?? '';
        if (system === 'android' && !channels.has(channel))
          throw new Error(`Channel does not exist - ${channel}`);
        notifications.push(notification);
      },
    },
    RNSentry: {
      async captureEnvelope(envelope: string) {
        const report = readReport(envelope);
        if (report) fail(new Error(`An error report was sent: ${report}`));
      },
    },
    RNAppsFlyer: {
      initSdkWithPromise: async () => 'Success',
      getAppsFlyerUID: (answer: (error: null, id: string) => void) => answer(null, 'installation-1'),
    },
    // The purchase connector is not linked: PCAppsFlyer.m then exports an empty module.
    ...(system === 'ios' && { PCAppsFlyer: {} }),
    AppMetrica: {},
    ...(system === 'ios' && { SupportChat: { open: openChat } }),
    RNFreshchatSdk: {
      FilterType: { ARTICLE: 'article', CATEGORY: 'category' },
      NotificationPriority: { PRIORITY_DEFAULT: 0 },
      NotificationImportance: { DEFAULT: 3 },
      showConversationsWithOptions: openChat,
      isFreshchatNotification: (data: { source?: string }, answer: (isIts: boolean) => void) =>
        answer(/^freshchat/.test(data.source ?? '')),
    },
  };
};

/** What an error report says. Other envelopes tell how long something took. */
function readReport(envelope: string): string | undefined {
  const [, header = '', body = ''] = Buffer.from(envelope, 'base64').toString('utf8').split('\n');
  if (JSON.parse(header).type !== 'event') return undefined;
  const { exception, message } = JSON.parse(body);
  return exception?.values[0].value || exception?.values[0].type || message;
}

/** A push message as ReactNativeFirebaseMessagingSerializer.java and RNFBMessagingSerializer.m hand it over. */
export const toNativeMessage = (system: System, { title, body, picture, data }: PushMessage) => ({
  messageId: 'message-1',
  from: '1',
  data: system === 'ios' && picture ? { ...data, fcm_options: { image: picture } } : data,
  ...(title && {
    notification: {
      title,
      body,
      ...(system === 'ios' ? { ios: {} } : { android: { imageUrl: picture, sound: 'default' } }),
    },
  }),
});
