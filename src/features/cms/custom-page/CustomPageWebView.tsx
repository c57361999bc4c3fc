import { StyleSheet, View } from 'react-native';
import { resolveClientOrigin } from '@/shared/api';
import { isHttpUrl, isInlineDocumentUrl, isWebViewSupportedUrl } from '@/shared/lib/urls';
import { usePagePress } from '@/shared/platform/webPage';
import { COLORS, WebPageView } from '@/shared/ui';
import { wrapCustomPageHtml } from './customPageHtml';

type Props = {
  html: string;
  onOpenWebUrl: (url: string) => void;
  onOpenDeeplink: (url: string) => void;
};

/** The page itself never navigates: its links open above it, or outside after a press. */
export function CustomPageWebView({ html, onOpenWebUrl, onOpenDeeplink }: Props) {
  const { touches, mayOpen } = usePagePress();
  const open = (url: string) => {
    if (isHttpUrl(url)) onOpenWebUrl(url);
    else if (mayOpen(url)) onOpenDeeplink(url);
  };
  return (
    <View {...touches} style={styles.page}>
      <WebPageView
        source={{ html: wrapCustomPageHtml(html, resolveClientOrigin()) }}
        backgroundColor={COLORS.Background.Body}
        shouldLoad={(url, isTopFrame) => {
          if (!isTopFrame) return isWebViewSupportedUrl(url);
          if (isInlineDocumentUrl(url)) return true;
          open(url);
          return false;
        }}
        onOpenWindow={open}
        mediaWithoutGesture
        testID="customPage.page"
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
