import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

/** An address, or inline HTML with the address that it counts as coming from. */
export type WebPageSource = { uri: string } | { html: string; baseUrl?: string };

/** Lets a page open links outside of the application after the player's press, never by itself. */
export type PagePress = {
  /** For the view around the page. */
  touches: Pick<ViewProps, 'onTouchStart' | 'onTouchEnd'>;
  /**
   * Whether an address may be opened outside now. Never for an `intent:` link, which could start any part of any
   * application.
   */
  mayOpen(url: string): boolean;
};

export type WebPageHandle = {
  injectJavaScript(script: string): void;
  reload(): void;
  goBack(): void;
};

/**
 * A web page inside the application. For every page: scripts and DOM storage are on, media plays inline, third-party
 * cookies are accepted, mixed content is blocked, and `javascript:` links and access to files are blocked.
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
   * Called before the page navigates; false blocks it. Some systems don't call it for the first address, and one also
   * calls it for frames inside the page (`isTopFrame` false).
   */
  shouldLoad?(url: string, isTopFrame: boolean): boolean;
  /** The page opens a new window. Without a handler the address opens in place. */
  onOpenWindow?(url: string): void;
  /** The page has navigated. The same address can be reported more than once. */
  onNavigate?(state: { url: string; canGoBack: boolean }): void;
  /** A text that the page sent with `ReactNativeWebView.postMessage`, and the page's address. */
  onMessage?(message: { data: string; url: string }): void;

  onLoadStart?(): void;
  onLoadEnd?(): void;
  onLoadError?(): void;
  /** The page's own request was answered with a status of 400 or more. */
  onHttpError?(status: number): void;
  /** The system has ended the page's process. Without a handler the page is reloaded where it was. */
  onProcessLost?(): void;

  /** Covers the page until its first load has ended. */
  renderLoading?(): ReactElement;
  /** Replaces a page that could not be loaded. */
  renderError?(): ReactElement;

  /** Default true: the page springs back at its edges. */
  bounces?: boolean;
  /** Default true. */
  scrollIndicators?: boolean;
  /** The page scrolls inside a scrolling screen. */
  nestedScroll?: boolean;
  /** The page ignores the device's font size. */
  fixedTextSize?: boolean;
  mediaWithoutGesture?: boolean;
  fullscreenVideo?: boolean;
  /**
   * The page may use camera and microphone once the player has allowed the application to; all other pages are
   * refused. Where the system supports it, he is asked before a frame of another site may use them.
   */
  mediaCapture?: boolean;
  /** The page may check for payment applications on the device. */
  paymentRequest?: boolean;
  /** Loads everything from the network. */
  withoutCache?: boolean;
};
