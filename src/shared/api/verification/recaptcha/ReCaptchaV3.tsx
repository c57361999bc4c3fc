import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppConfig } from '@/shared/config';
import { WebPage, type WebPageHandle } from '@/shared/platform/webPage';
import { createHiddenPage, type RecaptchaHandle } from './hiddenPage';
import { isForeignAddress, isOwnAddress } from './pageAddress';
import { recaptchaPage } from './pageScripts';

type Props = {
  /** Empty until the page begins to load: earlier requests would be lost. */
  ref?: Ref<RecaptchaHandle | null>;
  siteKey: string;
  /** Origin that the bot check judges the page by. */
  baseUrl: string;
  action?: string;
  initializationTimeout?: number;
  tokenRequestTimeout?: number;
  /** Logs what happens in the page, except tokens. */
  testMode?: boolean;
  onVerify?: (token: string) => void;
  onError?: (text: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const log = (...details: unknown[]) => console.info('[ReCaptcha]', ...details);

/** An invisible page that returns reCAPTCHA tokens. */
export function ReCaptchaV3({
  ref,
  siteKey,
  baseUrl,
  action = 'submit',
  initializationTimeout = 30_000,
  tokenRequestTimeout = 15_000,
  testMode = false,
  onVerify,
  onError,
  onLoadStart,
  onLoadEnd,
  style,
  containerStyle,
}: Props) {
  const view = useRef<WebPageHandle>(null);
  const [hasStarted, setHasStarted] = useState(false);
  // Remounts the view for each load: reloading inline content makes some systems request its address from the
  // network.
  const [load, setLoad] = useState(0);

  const settings = {
    siteKey,
    action,
    initializationTimeout,
    tokenRequestTimeout,
    onVerify,
    onError,
    onLoadEnd,
    log: testMode ? log : undefined,
  };
  const [page] = useState(() => createHiddenPage(settings));
  useLayoutEffect(() => page.configure(settings));
  useEffect(
    () =>
      page.start({
        run: (script) => view.current?.injectJavaScript(script),
        reload: () => setLoad((count) => count + 1),
      }),
    [page],
  );
  useImperativeHandle<RecaptchaHandle | null, RecaptchaHandle | null>(
    ref,
    () => (hasStarted ? page.handle : null),
    [hasStarted, page],
  );

  const shown = useRef({ siteKey, baseUrl });
  useEffect(() => {
    if (shown.current.siteKey === siteKey && shown.current.baseUrl === baseUrl) return;
    shown.current = { siteKey, baseUrl };
    page.handle.reset();
  }, [page, siteKey, baseUrl]);

  return (
    <WebPage
      key={load}
      ref={view}
      source={{ html: recaptchaPage(AppConfig.RECAPTCHA_SCRIPT_URL, siteKey, testMode), baseUrl }}
      shouldLoad={(url, isTopFrame) => !isTopFrame || isOwnAddress(url, baseUrl)}
      onMessage={({ data, url }) => {
        if (!isForeignAddress(url, baseUrl)) page.receive(data);
      }}
      onLoadStart={() => {
        setHasStarted(true);
        page.loadStarted();
        onLoadStart?.();
      }}
      onLoadEnd={page.loadEnded}
      onLoadError={page.loadFailed}
      onHttpError={page.loadFailed}
      withoutCache
      style={[styles.page, style]}
      containerStyle={[styles.container, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  container: { alignItems: 'center', justifyContent: 'center' },
});
