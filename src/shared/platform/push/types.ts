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
  /** Returned when the notification is pressed. */
  data: PushData;
};

/** Push messages, and local notifications. */
export type Push = {
  /** Asks for permission to show notifications where the system demands that; true when they are allowed. */
  requestUserPermission(): Promise<boolean>;
  /** Push token of this installation; empty when there is none. */
  getFcmToken(): Promise<string>;
  /** The same for a service that reaches iPhones through Apple itself; other devices have one token only. */
  getSystemToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** Messages that arrive in the foreground; the system does not show them. */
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
