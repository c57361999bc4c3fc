import { useNotificationTokenStore } from '@/entities/notifications';
import { errorReporting } from '@/shared/platform/errorReporting';
import { type PushMessage, push } from '@/shared/platform/push';
import { supportChat } from '@/shared/platform/supportChat';
import { initFreshchat } from '../outside-services';

const ANDROID_DEFAULT_CHANNEL_ID = 'default';

export const createDefaultNotificationChannel = (): Promise<void> =>
  push.createChannel({ id: ANDROID_DEFAULT_CHANNEL_ID, name: 'General' });

/** Shows a message that arrives in the foreground as a notification of our own, because the system doesn't. */
export async function displayForegroundNotification({
  title,
  body,
  imageUrl,
  data,
}: PushMessage): Promise<void> {
  if (!title && !body) return;
  const picture = imageUrl ?? (typeof data.imageUrl === 'string' ? data.imageUrl : undefined);
  await push.show({ channelId: ANDROID_DEFAULT_CHANNEL_ID, title, body, picture, data });
}

/**
 * In the background the system shows messages itself, except those of the support chat, which may not have started
 * yet.
 */
export async function takeBackgroundMessage({ data }: PushMessage): Promise<void> {
  initFreshchat();
  await supportChat.takeMessage(data);
}

/** Offers each message to the support chat first. The returned function unsubscribes from foreground messages only. */
export function notificationListener(): () => void {
  push.setBackgroundHandler(takeBackgroundMessage);
  return push.onMessage(async (message) => {
    try {
      if (!(await supportChat.takeMessage(message.data))) await displayForegroundNotification(message);
    } catch (failure) {
      errorReporting.captureException(failure);
    }
  });
}

export const getFcmTokenListener = (): (() => void) =>
  push.onTokenRefresh(useNotificationTokenStore.getState().setPushToken);
