import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { sendAppMetricaSupportChatOpenEvent } from '@/shared/analytics';
import { AppConfig, isDraxaBrand } from '@/shared/config';
import { t } from '@/shared/i18n';
import { supportChat } from '@/shared/platform/supportChat';
import { showToastError } from '../toast';

/** Opens support: the chat service's own screens, or the chat page of the brand that has one. */
export function openSupportChat(): void {
  if (!isDraxaBrand()) {
    sendAppMetricaSupportChatOpenEvent();
    // The service may still be starting, or this build has none.
    if (!supportChat.open(AppConfig.FRESHWORKS_CHAT_TAG)) showToastError(t('supportChat:errorText'));
  } else if (rootNavigationRef.isReady()) {
    rootNavigationRef.navigate(MainStackRoutes.SupportChat);
    sendAppMetricaSupportChatOpenEvent();
  }
}
