import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { isRefusedLink } from '../links/isRefusedLink';
import type { WebPageProps } from './types';
import { useCamera } from './useCamera';

export function WebPage(props: WebPageProps) {
  const canLoad = useCamera(props.mediaCapture);
  if (canLoad) return <Page {...props} />;
  return <View style={[styles.container, props.containerStyle]}>{props.renderLoading?.()}</View>;
}

function Page({ ref, ...props }: WebPageProps) {
  const { source, onMessage, onOpenWindow, onProcessLost, renderError, bounces = true } = props;
  const view = useRef<WebView>(null);
  const address = useRef('');
  // Android cannot reuse a view whose process has ended: a new one continues at the old one's address.
  const [lost, setLost] = useState({ times: 0, source, address: '' });
  const goesOn = 'uri' in source && 'uri' in lost.source && lost.source.uri === source.uri && lost.address;

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }));

  return (
    <WebView
      key={lost.times}
      ref={view}
      source={goesOn ? { uri: lost.address } : source}
      testID={props.testID}
      style={props.style}
      containerStyle={props.containerStyle}
      injectedJavaScriptBeforeContentLoaded={props.scriptBeforeLoad}
      injectedJavaScript={props.scriptAfterLoad}
      // Our own filter decides: addresses that this list refuses would be opened by the system without asking us.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) =>
        !isRefusedLink(url) && (props.shouldLoad?.(url, isTopFrame) ?? true)
      }
      setSupportMultipleWindows={!!onOpenWindow}
      onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
      onNavigationStateChange={({ url, canGoBack }) => {
        address.current = url;
        if (url) props.onNavigate?.({ url, canGoBack });
      }}
      // Injected scripts run only in a view with a message handler.
      onMessage={
        onMessage || props.scriptBeforeLoad || props.scriptAfterLoad
          ? ({ nativeEvent: { data, url } }) => onMessage?.({ data, url })
          : undefined
      }
      onLoadStart={props.onLoadStart}
      onLoadEnd={props.onLoadEnd}
      onError={props.onLoadError}
      onHttpError={({ nativeEvent }) => props.onHttpError?.(nativeEvent.statusCode)}
      onContentProcessDidTerminate={onProcessLost ?? (() => view.current?.reload())}
      onRenderProcessGone={
        onProcessLost ?? (() => setLost({ times: lost.times + 1, source, address: address.current }))
      }
      startInLoadingState={!!props.renderLoading}
      renderLoading={props.renderLoading}
      renderError={renderError ?? (() => <></>)}
      bounces={bounces}
      overScrollMode={bounces ? 'always' : 'never'}
      showsHorizontalScrollIndicator={props.scrollIndicators}
      showsVerticalScrollIndicator={props.scrollIndicators}
      nestedScrollEnabled={props.nestedScroll}
      textZoom={props.fixedTextSize ? 100 : undefined}
      allowsInlineMediaPlayback
      allowsLinkPreview={false}
      mediaPlaybackRequiresUserAction={!props.mediaWithoutGesture}
      allowsFullscreenVideo={props.fullscreenVideo}
      // For a frame of another site the system asks the player. On Android our own view does the same:
      // GuardedWebView.kt.
      mediaCapturePermissionGrantType={props.mediaCapture ? 'grantIfSameHostElsePrompt' : 'deny'}
      paymentRequestEnabled={props.paymentRequest}
      cacheEnabled={!props.withoutCache}
      cacheMode={props.withoutCache ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
      domStorageEnabled
      thirdPartyCookiesEnabled
      mixedContentMode="never"
      webviewDebuggingEnabled={__DEV__}
    />
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });

export type { WebPageHandle, WebPageProps } from './types';
export { usePagePress } from './usePagePress';
