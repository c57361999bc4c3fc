import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

/** An address, or inline HTML with the address that it counts as coming from. */
export type WebPageSource = { uri: string } | { html: string; baseUrl?: string };

/** Lets a page lead out of the application after the player's press, and never by itself. */
export type PagePress = {
  /** For the view around the page. */
  touches: Pick<ViewProps, 'onTouchStart' | 'onTouchEnd'>;
  /** Whether an address may be opened outside now. An intent never: it may start any part of any application. */
  mayOpen(url: string): boolean;
};

export type WebPageHandle = {
  injectJavaScript(script: string): void;
  reload(): void;
  goBack(): void;
};

/**
 * A web page inside the application. Whatever the properties say: scripts and DOM storage are on, media plays inline,
 * other sites' cookies are accepted, insecure content in a secure page is not, and no page runs `javascript:` links or
 * reads the device's files.
 */
export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  source: WebPageSource;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;

  /** Runs in the page before the page's own scripts; and after each load. */
  scriptBeforeLoad?: string;
  scriptAfterLoad?: string;

  /**
   * Asked before the page moves to an address; false keeps it where it is. Not every system asks for the first
   * address, and one asks for frames inside the page too (`isTopFrame` false).
   */
  shouldLoad?(url: string, isTopFrame: boolean): boolean;
  /** The page asks for a new window. Without a handler the address opens in place. */
  onOpenWindow?(url: string): void;
  /** The page has moved. The same address can be told more than once. */
  onNavigate?(state: { url: string; canGoBack: boolean }): void;
  /** A text that the page sent with `ReactNativeWebView.postMessage`, and the page's address. */
  onMessage?(message: { data: string; url: string }): void;

  onLoadStart?(): void;
  onLoadEnd?(): void;
  onLoadError?(): void;
  /** The page itself was answered with a status of 400 or more. */
  onHttpError?(status: number): void;
  /** The system took the page's process away. Without a handler the page is loaded again where it was. */
  onProcessLost?(): void;

  /** Covers the page until its first load has ended. */
  renderLoading?(): ReactElement;
  /** Takes the place of a page that could not be loaded. */
  renderError?(): ReactElement;

  /** Default true: the page springs back at its edges. */
  bounces?: boolean;
  /** Default true. */
  scrollIndicators?: boolean;
  /** The page scrolls inside a scrolling screen. */
  nestedScroll?: boolean;
  /** The page's texts keep their size whatever text size the device is set to. */
  fixedTextSize?: boolean;
  mediaWithoutGesture?: boolean;
  fullscreenVideo?: boolean;
  /**
   * The page may use camera and microphone once the player has allowed the application to; every other page is refused.
   * Where the system lets us, a frame of another site inside the page asks him first.
   */
  mediaCapture?: boolean;
  /** The page may ask the payment applications of the device. */
  paymentRequest?: boolean;
  /** Nothing is taken from the cache. */
  withoutCache?: boolean;
};
