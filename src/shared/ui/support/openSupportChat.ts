import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { sendAppMetricaSupportChatOpenEvent } from '@/shared/analytics';
import { AppConfig, isDraxaBrand } from '@/shared/config';
import { supportChat } from '@/shared/platform/supportChat';

/** The one way to support: the chat service's own screens, or the chat page in the brand that has one. */
export function openSupportChat(): void {
  if (!isDraxaBrand()) {
    sendAppMetricaSupportChatOpenEvent();
    supportChat.open(AppConfig.FRESHWORKS_CHAT_TAG);
  } else if (rootNavigationRef.isReady()) {
    rootNavigationRef.navigate(MainStackRoutes.SupportChat);
    sendAppMetricaSupportChatOpenEvent();
  }
}
