import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRefusedLink } from '../links/isRefusedLink';
import { bridged } from './frameBridge';
import type { WebPageProps } from './types';

/** Events from `FRAME_BRIDGE`. */
type FrameEvent =
  | { webPage: 'start'; url: string; status: number }
  | { webPage: 'move'; url: string }
  | { webPage: 'end' }
  | { webPage: 'ask'; url: string; isWindow: boolean }
  | { webPage: 'message'; data: string; url: string };

const PERMISSIONS = 'autoplay; fullscreen; payment; clipboard-write';

// A page may do everything except navigate the whole tab.
const ALL_BUT_LEAVING =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads';

// An inline page has no origin, so it can't read the application's storage. The bridge reports its links; what it
// misses must not open another application.
const INLINE = 'allow-scripts allow-forms allow-modals allow-downloads';

/** The browser's version: a frame. See `FRAME_BRIDGE` for what a page needs to work as in a phone's web view. */
export function WebPage({ ref, ...props }: WebPageProps) {
  const { source } = props;
  const content = 'html' in source ? source.html : source.uri;
  const frame = useRef<HTMLIFrameElement>(null);
  const history = useRef<string[]>([]);
  const spoke = useRef(false);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another content is another frame, with a history of its own
  useEffect(() => {
    history.current = [];
  }, [content]);

  const send = (message: Record<string, unknown>) => frame.current?.contentWindow?.postMessage(message, '*');
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => send({ webPage: 'run', script }),
    reload() {
      if (state !== 'failed') return send({ webPage: 'reload' });
      // The frame of a page that never loaded can't be messaged: a new one retries.
      setState('loading');
      setAttempt(attempt + 1);
    },
    goBack: () => send({ webPage: 'back' }),
  }));

  useEffect(() => {
    const moved = (url: string) => {
      const visited = history.current;
      // One step back, or forwards.
      if (visited.at(-2) === url) visited.pop();
      else if (visited.at(-1) !== url) visited.push(url);
      latest.current.onNavigate?.({ url, canGoBack: visited.length > 1 });
    };
    const receive = ({ source: sender, origin, data }: MessageEvent<FrameEvent | undefined>) => {
      if (!sender || sender !== frame.current?.contentWindow || !data) return;
      const page = latest.current;
      const addressOf = (url: string) => {
        // An inline page counts as coming from its base address; any other can only report addresses of its own
        // origin.
        if (url === 'about:srcdoc') return ('html' in page.source && page.source.baseUrl) || 'about:blank';
        return URL.canParse(url) && new URL(url).origin === origin ? url : origin;
      };
      switch (data.webPage) {
        case 'start':
          spoke.current = true;
          page.onLoadStart?.();
          moved(addressOf(data.url));
          if (data.status >= 400) page.onHttpError?.(data.status);
          break;
        case 'move':
          moved(addressOf(data.url));
          break;
        case 'end':
          setState('shown');
          page.onLoadEnd?.();
          break;
        case 'ask':
          if (isRefusedLink(data.url)) break;
          if (data.isWindow && page.onOpenWindow) page.onOpenWindow(data.url);
          else if (page.shouldLoad?.(data.url, true) ?? true)
            frame.current?.contentWindow?.postMessage({ webPage: 'load', url: data.url }, '*');
          break;
        case 'message':
          page.onMessage?.({ data: data.data, url: addressOf(data.url) });
          break;
      }
    };
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, []);

  /** Pages without the bridge send no events, and a frame does not show whether its address answered. */
  const settleSilentPage = async () => {
    // The first message of the bridge may still be on its way.
    await new Promise((resolve) => setTimeout(resolve, 200));
    if (spoke.current) {
      spoke.current = false;
      return;
    }
    const reached =
      'html' in source ||
      (await fetch(source.uri, { mode: 'no-cors' }).then(
        () => true,
        () => false,
      ));
    setState(reached ? 'shown' : 'failed');
    latest.current[reached ? 'onLoadEnd' : 'onLoadError']?.();
  };

  let cover: ReactNode = null;
  if (state === 'loading') cover = props.renderLoading?.();
  if (state === 'failed') cover = props.renderError?.();

  return (
    <View style={[styles.container, props.containerStyle]}>
      <View testID={props.testID} style={[styles.container, props.style]}>
        <iframe
          key={`${attempt} ${content}`}
          ref={frame}
          title="web page"
          name={JSON.stringify({ before: props.scriptBeforeLoad, after: props.scriptAfterLoad })}
          {...('html' in source
            ? {
                srcDoc: bridged(source.html, source.baseUrl),
                sandbox: source.baseUrl ? undefined : INLINE,
              }
            : { src: source.uri, sandbox: ALL_BUT_LEAVING })}
          onLoad={settleSilentPage}
          allow={props.mediaCapture ? `camera; microphone; ${PERMISSIONS}` : PERMISSIONS}
          style={FRAME}
        />
      </View>
      {cover && <View style={StyleSheet.absoluteFill}>{cover}</View>}
    </View>
  );
}

const FRAME = { border: 0, width: '100%', height: '100%' } as const;
const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });

export type { WebPageHandle, WebPageProps } from './types';
export { usePagePress } from './usePagePress';
