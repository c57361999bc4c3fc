import { StyleSheet } from 'react-native';
import { isInlineDocumentUrl, isWebViewSupportedUrl } from '@/shared/lib/urls';
import { WebPage } from '@/shared/platform/webPage';
import { COLORS, usePageLinks } from '@/shared/ui';
import { buildChatHtml, CHAT_CLOSED_MESSAGE, CHAT_ERROR_MESSAGE, CHAT_READY_MESSAGE } from './chatPage';
import { extractWidgetBaseUrl } from './widget';

type Props = {
  /** The support desk's HTML. */
  widgetScript: string;
  onReady: () => void;
  onError: () => void;
  onClose: () => void;
};

/** The support desk's chat. Links that lead out of it open outside, and the chat goes on. */
export function SupportChatWebView({ widgetScript, onReady, onError, onClose }: Props) {
  const openOutside = usePageLinks();
  const baseUrl = extractWidgetBaseUrl(widgetScript);
  const isChatPage = (url: string) => isInlineDocumentUrl(url) || url.split('#', 1)[0] === `${baseUrl}/`;
  const actions = new Map([
    [CHAT_READY_MESSAGE, onReady],
    [CHAT_ERROR_MESSAGE, onError],
    [CHAT_CLOSED_MESSAGE, onClose],
  ]);
  return (
    <WebPage
      source={{ html: buildChatHtml(widgetScript, COLORS.Background.Body), baseUrl }}
      style={styles.page}
      shouldLoad={(url, isTopFrame) => {
        if (isTopFrame ? isChatPage(url) : isWebViewSupportedUrl(url)) return true;
        openOutside(url);
        return false;
      }}
      onOpenWindow={openOutside}
      onMessage={({ data }) => actions.get(data)?.()}
      onLoadError={onError}
      onHttpError={onError}
      onProcessLost={onError}
      mediaWithoutGesture
      testID="supportChat.page"
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.Background.Body } });
