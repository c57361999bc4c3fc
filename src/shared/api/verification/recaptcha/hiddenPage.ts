// The application's side of the hidden page: readiness, one token at a time, and a time-out for everything.
// - It renders nothing: `view` runs scripts in the page and reloads it, the component reports its events.
// - Every request ends, at the latest by its own timer, so callers need no time-out.
// - A page that failed stays failed until it is reset or reports that it is ready after all.

import { READY_CHECK, tokenRequest } from './pageScripts';

export const PAGE_FAILURE = {
  NETWORK_ERROR: 'Network connection required. Please check your internet connection.',
  INITIALIZATION_TIMEOUT: 'reCAPTCHA initialization timed out. Please check your internet connection.',
  TOKEN_REQUEST_TIMEOUT: 'Token request timed out. Please try again.',
  NOT_READY: 'reCAPTCHA is not ready. Please wait and try again.',
  INVALID_TOKEN: 'Invalid token received from reCAPTCHA.',
} as const;

/** Much longer than a request waits: on a slow network the next one finds the page ready. */
const READINESS_LIMIT_MS = 60_000;
const READY_CHECK_DELAY_MS = 1_000;

type PageSettings = {
  siteKey: string;
  action: string;
  /** How long a request waits for the page. */
  initializationTimeout: number;
  tokenRequestTimeout: number;
  onVerify?: (token: string) => void;
  onError?: (text: string) => void;
  /** The page has loaded, or reported that it is ready. */
  onLoadEnd?: () => void;
  log?: (...details: unknown[]) => void;
};

type PageView = { run: (script: string) => void; reload: () => void };
type Timer = ReturnType<typeof setTimeout>;
type TokenRequest = {
  readonly action: string;
  readonly resolve: (token: string) => void;
  readonly reject: (error: Error) => void;
  timer?: Timer;
};

/** The handle that the parent gets. */
export type RecaptchaHandle = {
  getToken: (action?: string) => Promise<string>;
  isReady: () => boolean;
  isLoading: () => boolean;
  /** Reloads the page; resolves when it has loaded. */
  reset: () => Promise<void>;
};

export function createHiddenPage(settings: PageSettings) {
  let view: PageView | undefined;
  let status: 'loading' | 'ready' | 'failed' = 'loading';
  let pending: TokenRequest | undefined;
  let waiting: TokenRequest[] = [];
  let watchdog: Timer | undefined;
  let readyCheck: Timer | undefined;
  let endReset: (() => void) | undefined;
  /** After a reset the old page may still send messages until the new one begins to load. */
  let isOldPage = false;

  function refuse(requests: readonly (TokenRequest | undefined)[], text: string) {
    for (const request of requests) {
      clearTimeout(request?.timer);
      request?.reject(new Error(text));
    }
  }

  function takeWaiting() {
    const taken = waiting;
    waiting = [];
    return taken;
  }

  function fail(text: string) {
    settings.log?.(text);
    clearTimeout(watchdog);
    status = 'failed';
    const open = [pending, ...takeWaiting()];
    pending = undefined;
    settings.onError?.(text);
    refuse(open, text);
  }

  function watchReadiness() {
    clearTimeout(watchdog);
    watchdog = setTimeout(() => fail(PAGE_FAILURE.NETWORK_ERROR), READINESS_LIMIT_MS);
  }

  /** A new request replaces an open one, which then ends by its own timer. */
  function ask(request: TokenRequest) {
    clearTimeout(request.timer);
    request.timer = setTimeout(() => {
      if (pending === request) pending = undefined;
      settings.onError?.(PAGE_FAILURE.TOKEN_REQUEST_TIMEOUT);
      request.reject(new Error(PAGE_FAILURE.TOKEN_REQUEST_TIMEOUT));
    }, settings.tokenRequestTimeout);
    pending = request;
    view?.run(tokenRequest(settings.siteKey, request.action));
  }

  function becomeReady() {
    clearTimeout(watchdog);
    status = 'ready';
    settings.onLoadEnd?.();
    takeWaiting().forEach(ask);
  }

  function receiveToken(value: unknown) {
    const token = textOf(value);
    if (!token) return fail(PAGE_FAILURE.INVALID_TOKEN);
    settings.onVerify?.(token);
    clearTimeout(pending?.timer);
    pending?.resolve(token);
    pending = undefined;
  }

  const handle: RecaptchaHandle = {
    getToken: (action = settings.action) =>
      new Promise((resolve, reject) => {
        const request: TokenRequest = { action, resolve, reject };
        if (status === 'failed') return refuse([request], PAGE_FAILURE.NETWORK_ERROR);
        if (status === 'ready') return ask(request);
        waiting.push(request);
        request.timer = setTimeout(() => {
          waiting = waiting.filter((other) => other !== request);
          refuse([request], PAGE_FAILURE.INITIALIZATION_TIMEOUT);
        }, settings.initializationTimeout);
      }),
    isReady: () => status === 'ready',
    isLoading: () => status === 'loading',
    reset: () => {
      status = 'loading';
      isOldPage = true;
      watchReadiness();
      const open = [pending, ...takeWaiting()];
      pending = undefined;
      refuse(open, PAGE_FAILURE.NOT_READY);
      return new Promise((resolve) => {
        endReset?.();
        endReset = resolve;
        view?.reload();
      });
    },
  };

  return {
    handle,
    /** Starts watching the page in its view; returns the function that stops it. */
    start(shown: PageView) {
      view = shown;
      watchReadiness();
      return () => {
        clearTimeout(watchdog);
        clearTimeout(readyCheck);
      };
    },
    configure(next: PageSettings) {
      settings = next;
    },
    loadStarted() {
      isOldPage = false;
      if (status !== 'loading') watchReadiness();
      status = 'loading';
      // The page that these requests waited for is gone: callers may retry with the new one.
      refuse(takeWaiting(), PAGE_FAILURE.NOT_READY);
    },
    loadEnded() {
      if (isOldPage) return;
      endReset?.();
      endReset = undefined;
      clearTimeout(readyCheck);
      if (status === 'loading') readyCheck = setTimeout(() => view?.run(READY_CHECK), READY_CHECK_DELAY_MS);
      settings.onLoadEnd?.();
    },
    loadFailed() {
      if (!isOldPage) fail(PAGE_FAILURE.NETWORK_ERROR);
    },
    receive(data: string) {
      if (isOldPage) return;
      let message: { type?: unknown; token?: unknown; error?: unknown };
      try {
        message = JSON.parse(data) ?? {};
      } catch {
        return fail('Failed to parse reCAPTCHA response');
      }
      // Only the type, because a message may contain a token.
      settings.log?.(message.type, message.type === 'DEBUG' ? data : '');
      if (message.type === 'READY') becomeReady();
      if (message.type === 'VERIFY') receiveToken(message.token);
      if (message.type === 'ERROR') fail(textOf(message.error) || PAGE_FAILURE.NETWORK_ERROR);
      if (message.type === 'LOAD_ERROR') fail(PAGE_FAILURE.NETWORK_ERROR);
    },
  };
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
