export type PushData = Record<string, unknown>;

export type PushMessage = {
  title?: string;
  body?: string;
  /** Picture that the sender set for the notification itself. */
  imageUrl?: string;
  data: PushData;
};

export type LocalNotification = {
  channelId: string;
  title?: string;
  body?: string;
  picture?: string;
  /** Comes back when the notification is pressed. */
  data: PushData;
};

/** Push messages, and notifications that the application shows by itself. */
export type Push = {
  /** Asks for the right to show notifications where the system wants that; true when the application may. */
  requestUserPermission(): Promise<boolean>;
  /** Address of this installation for push messages; empty when there is none. */
  getFcmToken(): Promise<string>;
  /** The same for a service that reaches iPhones through Apple by itself; other devices have one address only. */
  getSystemToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** Messages that arrive while the application is in the foreground; the system shows none of them. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that arrive in the background. The handler stays for the rest of the process. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** Data of the notification whose press started the application. */
  getInitialData(): Promise<PushData | null>;
  /** Data of each notification pressed while the application runs. */
  onOpened(listener: (data: PushData) => void): () => void;
  createChannel(channel: { id: string; name: string }): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
};
