import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/shared/i18n';
import { getWebOrigin, isWebViewSupportedUrl } from '@/shared/lib/urls';
import { errorReporting } from '@/shared/platform/errorReporting';
import type { WebPageHandle } from '@/shared/platform/webPage';
import { usePageLinks } from '../links';
import { COLORS } from '../theme';
import { showToastError } from '../toast';
import { WebPageView } from '../web-page';
import { INJECTED_SAVE_BLOB_JS } from './saveBlobScript';
import { saveQr } from './saveQr';

type Props = {
  url: string;
  /**
   * Called with every address that the page reaches, some more than once. Returning true before the page has loaded
   * stops it, because the parent has handled the address.
   */
  onUrlChange?: (url: string) => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  webViewContainerStyle?: StyleProp<ViewStyle>;
  /** Lets the player save a payment code that the page offers for download. */
  enableQrSave?: boolean;
  testID?: string;
};

/** A payment provider's page. Payment applications open outside, new windows open in this view. */
export function PaymentWebView(props: Props) {
  const { url, onUrlChange, enableQrSave = false } = props;
  const openOutside = usePageLinks();
  const page = useRef<WebPageHandle>(null);
  const shownUrl = useRef(url);
  const [target, setTarget] = useState({ url, source: url });
  if (target.url !== url) setTarget({ url, source: url });

  const shouldLoad = (next: string) => {
    if (isWebViewSupportedUrl(next)) return !onUrlChange?.(next);
    openOutside(next);
    return false;
  };

  const openWindow = (next: string) => {
    if (!isWebViewSupportedUrl(next)) openOutside(next);
    else if (next === target.source)
      page.current?.injectJavaScript(`window.location.replace(${JSON.stringify(next)}); true;`);
    else setTarget({ url, source: next });
  };

  return (
    <View style={[styles.container, props.containerStyle]} testID={props.testID}>
      <WebPageView
        ref={page}
        testID={props.testID && `${props.testID}.page`}
        source={{ uri: target.source }}
        containerStyle={props.webViewContainerStyle}
        shouldLoad={shouldLoad}
        onNavigate={(state) => {
          shownUrl.current = state.url;
          onUrlChange?.(state.url);
        }}
        onOpenWindow={openWindow}
        scriptAfterLoad={enableQrSave ? INJECTED_SAVE_BLOB_JS : undefined}
        onMessage={
          enableQrSave
            ? (message) => {
                if (isFromShownPage(message.url, shownUrl.current)) receive(message.data);
              }
            : undefined
        }
        bounces={false}
        paymentRequest
      />
    </View>
  );
}

/** Only the page that is on screen may save pictures, and only over https. */
function isFromShownPage(sender: string, shown: string): boolean {
  const origin = getWebOrigin(sender);
  return !!origin?.startsWith('https:') && origin === getWebOrigin(shown);
}

function receive(data: string): void {
  const message = parseMessage(data);
  if (message?.type === 'SAVE_BLOB' && typeof message.data === 'string') void saveQr(message.data);
  if (message?.type === 'SAVE_BLOB_ERROR') {
    errorReporting.captureException(new Error('payment webview QR save failed in webview'), {
      level: 'warning',
      extra: { detail: String(message.message ?? '').slice(0, 200) },
    });
    showToastError(t('depositScreen:qrSaveError'));
  }
}

function parseMessage(data: string): { type?: unknown; data?: unknown; message?: unknown } | null {
  try {
    return JSON.parse(data);
  } catch {
    return null;
  }
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.Background.Black },
});
