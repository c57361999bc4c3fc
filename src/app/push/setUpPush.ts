import { useNotificationTokenStore } from '@/entities/notifications';
import { errorReporting } from '@/shared/platform/errorReporting';
import { push } from '@/shared/platform/push';
import { supportChat } from '@/shared/platform/supportChat';
import { createDefaultNotificationChannel, getFcmTokenListener, notificationListener } from './messages';

/**
 * Asks for permission, gets the push token and subscribes to messages. Stops at the first step that fails or is
 * refused. Returns the function that unsubscribes.
 */
export function setUpPush(): () => void {
  const ends: (() => void)[] = [];
  let isEnded = false;

  async function setUp() {
    await createDefaultNotificationChannel();
    if (!(await push.requestUserPermission())) return;
    const token = await push.getFcmToken();
    if (token) {
      useNotificationTokenStore.getState().setPushToken(token);
      supportChat.setPushToken(await push.getSystemToken());
    }
    if (!isEnded) ends.push(notificationListener(), getFcmTokenListener());
  }

  setUp().catch((failure: unknown) => {
    console.error('Error during notification initialization:', failure);
    errorReporting.captureException(failure);
  });
  return () => {
    isEnded = true;
    for (const end of ends) end();
  };
}
