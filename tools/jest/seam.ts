import type { Clipboard } from '@/shared/platform/clipboard';
import type { Device } from '@/shared/platform/device/types';
import type { Breadcrumb, CaptureContext, ErrorReporting } from '@/shared/platform/errorReporting/types';
import type { Files, Picture } from '@/shared/platform/files/types';
import type { AppState, Lifecycle } from '@/shared/platform/lifecycle/types';
import { isRefusedLink, refuse } from '@/shared/platform/links/isRefusedLink';
import type { Links } from '@/shared/platform/links/types';
import type { Network, NetworkState } from '@/shared/platform/network/types';
import type { Credentials, SecureStore } from '@/shared/platform/secureStore/types';
import type { Storage } from '@/shared/platform/storage/types';

/**
 * The device as unit tests see it. The application's modules get `modules`; a test sets and reads the device through
 * `seam` (`import { seam } from '@test/seam'`). Before each test everything is as below, spies on the modules included.
 * The state outlives `jest.resetModules()`, so that a test can start the application a second time.
 */
const initialState = () => ({
  stored: new Map<string, string | number | boolean>(),
  secrets: new Map<string, Credentials>(),
  network: { isConnected: true, isInternetReachable: true } as NetworkState,
  appState: 'active' as AppState,
  locales: ['en-US'],
  initialUrl: null as string | null,
  /** Links that the application asked the system to open; `canOpen` is false for those in `unopenable`. */
  openedUrls: [] as string[],
  unopenable: new Set<string>(),
  copied: '',
  savedPictures: [] as Picture[],
  sharedFiles: [] as { fileName: string; text: string }[],
  /** What was asked of web pages through their references: 'reload', 'goBack', or the text of an injected script. */
  webPageCalls: [] as string[],
  reports: [] as { error: unknown; context?: CaptureContext }[],
  breadcrumbs: [] as Breadcrumb[],
  spans: [] as { name: string; failure?: string; ended: boolean }[],
  networkListeners: new Set<(state: NetworkState) => void>(),
  appStateListeners: new Set<(state: AppState) => void>(),
  linkListeners: new Set<(url: string) => void>(),
});

type State = ReturnType<typeof initialState>;
const shared = globalThis as { __seamState__?: State };
shared.__seamState__ ??= initialState();
const state = shared.__seamState__;

const read = <T>(key: string, type: string) => {
  const value = state.stored.get(key);
  // The test of the type is what the cast says.
  return typeof value === type ? (value as T) : undefined;
};

const subscribeTo = <T>(listeners: Set<T>, listener: T) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

type Modules = {
  storage: Storage;
  secureStore: SecureStore;
  network: Network;
  device: Device;
  lifecycle: Lifecycle;
  links: Links;
  errorReporting: ErrorReporting;
  files: Files;
  clipboard: Clipboard;
};

const createModules = (): Modules => ({
  storage: {
    getString: (key) => read<string>(key, 'string'),
    getNumber: (key) => read<number>(key, 'number'),
    getBoolean: (key) => read<boolean>(key, 'boolean'),
    set: (key, value) => void state.stored.set(key, value),
    remove: (key) => void state.stored.delete(key),
    getAllKeys: () => [...state.stored.keys()],
  },

  secureStore: {
    read: async (service = '') => state.secrets.get(service) ?? null,
    write: async (username, password, service = '') =>
      void state.secrets.set(service, { username, password }),
    remove: async (service = '') => void state.secrets.delete(service),
  },

  network: {
    read: async () => state.network,
    refresh: async () => state.network,
    subscribe: (listener) => subscribeTo(state.networkListeners, listener),
  },

  device: {
    applicationId: 'com.orvane.mobile.dev',
    applicationName: 'Orvane',
    version: '1.2.3',
    readableVersion: '1.2.3.45',
    systemName: 'Android',
    systemVersion: '14',
    model: 'Phone',
    getWebViewUserAgent: async () => 'WebView/1',
    preferredLocales: () => state.locales,
    screenPixels: () => ({ width: 1080, height: 2340 }),
  },

  lifecycle: {
    current: () => state.appState,
    subscribe: (listener) => subscribeTo(state.appStateListeners, listener),
    whenIdle(job) {
      const timer = setTimeout(job, 0);
      return () => clearTimeout(timer);
    },
  },

  links: {
    canOpen: async (url) => !isRefusedLink(url) && !state.unopenable.has(url),
    async open(url) {
      if (isRefusedLink(url)) return refuse();
      if (state.unopenable.has(url)) throw new Error('Nothing opens this link');
      state.openedUrls.push(url);
    },
    initialUrl: async () => state.initialUrl,
    subscribe: (listener) => subscribeTo(state.linkListeners, listener),
  },

  errorReporting: {
    createNavigationTracing: () => ({ registerNavigationContainer() {} }),
    init() {},
    captureException: (error, context) => void state.reports.push({ error, context }),
    addBreadcrumb: (breadcrumb) => void state.breadcrumbs.push(breadcrumb),
    wrapRoot: (root) => root,
    startSpan({ name }) {
      const span: State['spans'][number] = { name, ended: false };
      state.spans.push(span);
      return {
        fail(message) {
          span.failure = message;
        },
        end() {
          span.ended = true;
        },
      };
    },
  },

  files: {
    download: async (_url, fileName) => `/cache/${fileName}`,
    sha256: async () => '',
    savePicture: async (picture) => void state.savedPictures.push(picture),
    share: async (fileName, text) => void state.sharedFiles.push({ fileName, text }),
  },

  clipboard: {
    async write(text) {
      state.copied = text;
    },
  },
});

export const modules = createModules();

export const seam = {
  state,
  setNetwork(next: NetworkState) {
    state.network = next;
    for (const listener of [...state.networkListeners]) listener(next);
  },
  setAppState(next: AppState) {
    state.appState = next;
    for (const listener of [...state.appStateListeners]) listener(next);
  },
  /** A link arrives while the application runs. */
  deliverLink(url: string) {
    for (const listener of [...state.linkListeners]) listener(url);
  },
  /** Listeners stay: a module that listens from its load on was loaded before the first test. */
  reset() {
    const { networkListeners, appStateListeners, linkListeners } = state;
    Object.assign(state, initialState(), { networkListeners, appStateListeners, linkListeners });
    const fresh = createModules();
    for (const name of Object.keys(modules) as (keyof typeof modules)[])
      Object.assign(modules[name], fresh[name]);
  },
};
