import { apolloClient } from '@/shared/api';
import { SERVER_PLATFORM } from '@/shared/lib/serverPlatform';
import { errorReporting } from '@/shared/platform/errorReporting';
import { createAppStore } from '@/shared/session';
import { RegisterDeviceWithPushTokenDocument } from './api/notifications.federated';

type NotificationTokenState = {
  /** Push token of this installation, once known. */
  pushToken?: string;
  /** The token that the server last confirmed for this device. */
  notificationToken?: string;
  setPushToken(pushToken: string): void;
  /** Registers the token with the server. Never fails. */
  setNotificationToken(fcmToken: string, deviceId: string): Promise<void>;
};

const DEVICE_INFO = JSON.stringify({ platform: SERVER_PLATFORM });

export const useNotificationTokenStore = createAppStore<NotificationTokenState>((set) => ({
  setPushToken: (pushToken) => set({ pushToken }),

  async setNotificationToken(fcmToken, deviceId) {
    const input = { deviceId, fcmToken, deviceInfo: DEVICE_INFO };
    try {
      const { data } = await apolloClient.mutate({
        mutation: RegisterDeviceWithPushTokenDocument,
        variables: { input },
      });
      if (data?.registerDeviceWithPushToken?.success) set({ notificationToken: fcmToken });
    } catch (failure) {
      console.error(failure);
      errorReporting.captureException(failure);
    }
  },
}));
