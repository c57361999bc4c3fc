/** The library has no types. These are the functions that we call. */
declare module 'react-native-freshchat-sdk' {
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain: string | null;
  }
  export class ConversationOptions {
    tags: string[] | null;
  }
  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phone: string | null;
    phoneCountryCode: string | null;
  }
  export class FreshchatNotificationConfig {
    static readonly NotificationPriority: { readonly PRIORITY_HIGH: number };
    static readonly NotificationImportance: { readonly HIGH: number };
    priority: number;
    importance: number;
    notificationSoundEnabled: boolean;
  }
  export const Freshchat: {
    init(config: FreshchatConfig): void;
    showConversations(options: ConversationOptions): void;
    setUser(user: FreshchatUser, onError: (error: unknown) => void): void;
    resetUser(): void;
    dismissFreshchatViews(): void;
    setPushRegistrationToken(token: string): void;
    setNotificationConfig(config: FreshchatNotificationConfig): void;
    isFreshchatNotification(payload: object, answer: (isOwn: boolean) => void): void;
    handlePushNotification(payload: object): void;
  };
}
