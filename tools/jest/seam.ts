import type { AppMetricaClient, FirebaseAnalyticsClient } from '@/shared/platform/analytics/types';
import type { Attestation } from '@/shared/platform/attestation/types';
import type { Attribution } from '@/shared/platform/attribution/types';
import type { Clipboard } from '@/shared/platform/clipboard';
import type { Device } from '@/shared/platform/device/types';
import type { EncryptedStorage } from '@/shared/platform/encryptedStorage/types';
import type { Breadcrumb, CaptureContext, ErrorReporting } from '@/shared/platform/errorReporting/types';
import type { Files, Picture } from '@/shared/platform/files/types';
import type { AppState, Lifecycle } from '@/shared/platform/lifecycle/types';
import { isRefusedLink, refuse } from '@/shared/platform/links/isRefusedLink';
import type { Links } from '@/shared/platform/links/types';
import type { Network, NetworkState } from '@/shared/platform/network/types';
import type { PackageInstaller } from '@/shared/platform/packageInstaller/types';
import type { LocalNotification, Push, PushData, PushMessage } from '@/shared/platform/push/types';
import type { ScriptUpdates } from '@/shared/platform/scriptUpdates/types';
import type { Credentials, SecureStore } from '@/shared/platform/secureStore/types';
import type { Storage } from '@/shared/platform/storage/types';
import type { SupportChat } from '@/shared/platform/supportChat/types';
import type { WebData } from '@/shared/platform/webData/types';

/**
 * The device in unit tests. The application imports `modules`; a test sets and reads the device through `seam`
 * (`import { seam } from '@test/seam'`). Everything is reset before each test, including spies on the modules. The
 * state survives `jest.resetModules()`, so that a test can restart the application.
 */
const initialState = () => ({
  stored: new Map<string, string | number | boolean>(),
  /** The device is full. */
  isFull: false,
  secrets: new Map<string, Credentials>(),
  /** The encrypted stores by name and key. */
  encrypted: new Map<string, Map<string, string>>(),
  network: { isConnected: true, isInternetReachable: true } as NetworkState,
  appState: 'active' as AppState,
  locales: ['en-US'],
  initialUrl: null as string | null,
  /** Links that the application opened outside; `canOpen` is false for those in `unopenable`. */
  openedUrls: [] as string[],
  unopenable: new Set<string>(),
  copied: '',
  savedPictures: [] as Picture[],
  sharedFiles: [] as { fileName: string; text: string }[],
  removedFiles: [] as string[],
  /** Calls on web pages' refs: 'reload', 'goBack', or the text of an injected script. */
  webPageCalls: [] as string[],
  /** Embedded pages have stored something. */
  hasWebData: false,
  reports: [] as { error: unknown; context?: CaptureContext }[],
  breadcrumbs: [] as Breadcrumb[],
  spans: [] as { name: string; failure?: string; ended: boolean }[],
  /** Calls to the analytics services, in order: the service, the event (or 'user'), and its details. */
  events: [] as [service: 'appMetrica' | 'firebase', name: string, details?: unknown][],
  pushAllowed: true,
  pushToken: 'push-token',
  shownNotifications: [] as LocalNotification[],
  /** Data of the notification whose press started the application. */
  initialNotification: null as PushData | null,
  installationId: 'installation',
  installedScriptBuild: 0,
  installedPackages: [] as string[],
  /** Calls to the support chat, and the messages that it recognises as its own. */
  chatCalls: [] as [call: string, ...details: unknown[]][],
  isChatMessage: (_data: PushData) => false,
  tokenListeners: new Set<(token: string) => void>(),
  pushListeners: new Set<(message: PushMessage) => void>(),
  openedListeners: new Set<(data: PushData) => void>(),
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
  // The check of the type makes the cast safe.
  return typeof value === type ? (value as T) : undefined;
};

const subscribeTo = <T>(listeners: Set<T>, listener: T) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

type Modules = {
  storage: Storage;
  secureStore: SecureStore;
  encryptedStorage: EncryptedStorage;
  network: Network;
  device: Device;
  lifecycle: Lifecycle;
  links: Links;
  errorReporting: ErrorReporting;
  files: Files;
  clipboard: Clipboard;
  appMetrica: AppMetricaClient;
  firebaseAnalytics: FirebaseAnalyticsClient;
  push: Push;
  attribution: Attribution;
  supportChat: SupportChat;
  attestation: Attestation;
  scriptUpdates: ScriptUpdates;
  packageInstaller: PackageInstaller;
  webData: WebData;
};

/** Missing details are dropped, as the services see them. */
const tell = (...[service, name, details]: State['events'][number]) =>
  void state.events.push(details === undefined ? [service, name] : [service, name, details]);

const createModules = (): Modules => ({
  storage: {
    getString: (key) => read<string>(key, 'string'),
    getNumber: (key) => read<number>(key, 'number'),
    getBoolean: (key) => read<boolean>(key, 'boolean'),
    set(key, value) {
      if (!state.isFull) state.stored.set(key, value);
      return !state.isFull;
    },
    remove: (key) => void state.stored.delete(key),
    getAllKeys: () => [...state.stored.keys()],
    startedEmpty: false,
  },

  secureStore: {
    read: async (service = '') => state.secrets.get(service) ?? null,
    write: async (username, password, service = '') =>
      void state.secrets.set(service, { username, password }),
    remove: async (service = '') => void state.secrets.delete(service),
  },

  encryptedStorage: {
    open(name, key) {
      const id = `${name} ${key}`;
      const entries = state.encrypted.get(id) ?? new Map<string, string>();
      state.encrypted.set(id, entries);
      return {
        getString: (entry) => entries.get(entry),
        set: (entry, value) => !!entries.set(entry, value),
        remove: (entry) => void entries.delete(entry),
        getAllKeys: () => [...entries.keys()],
      };
    },
  },

  network: {
    read: async () => state.network,
    refresh: async () => state.network,
    isCutOff: async () => state.network.isConnected === false,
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
    remove: async (fileName) => void state.removedFiles.push(fileName),
  },

  clipboard: {
    async write(text) {
      state.copied = text;
    },
  },

  appMetrica: {
    activate: (apiKey) => tell('appMetrica', 'activate', apiKey),
    reportEvent: (name, attributes) => tell('appMetrica', name, attributes),
    setUserProfileId: (id) => tell('appMetrica', 'user', id),
  },

  firebaseAnalytics: {
    logEvent: (name, parameters) => tell('firebase', name, parameters),
    setUserId: (id) => tell('firebase', 'user', id),
    isAvailable: () => true,
    getAppInstanceId: async () => state.installationId,
  },

  push: {
    requestUserPermission: async () => state.pushAllowed,
    getFcmToken: async () => state.pushToken,
    getSystemToken: async () => `system-${state.pushToken}`,
    onTokenRefresh: (listener) => subscribeTo(state.tokenListeners, listener),
    onMessage: (listener) => subscribeTo(state.pushListeners, listener),
    setBackgroundHandler() {},
    getInitialData: async () => state.initialNotification,
    onOpened: (listener) => subscribeTo(state.openedListeners, listener),
    async createChannel() {},
    show: async (notification) => void state.shownNotifications.push(notification),
  },

  attribution: {
    onInstallConversion() {},
    async start() {},
    collectDeviceIds() {},
    setCustomerUserId() {},
    getInstallationId: async () => state.installationId,
    async requestTrackingPermission() {},
  },

  supportChat: {
    start: (keys) => void state.chatCalls.push(['start', keys]),
    open: (tag) => state.chatCalls.push(['open', tag]) > 0,
    setPlayer: (player) => void state.chatCalls.push(['setPlayer', player]),
    resetPlayer: () => void state.chatCalls.push(['resetPlayer']),
    setPushToken: (token) => void state.chatCalls.push(['setPushToken', token]),
    takeMessage: async (data) => state.isChatMessage(data),
  },

  attestation: {
    async start() {},
    getToken: async () => 'attestation-token',
  },

  scriptUpdates: {
    getInstalledBuild: async () => state.installedScriptBuild,
    wasTakenBack: async () => false,
    async install({ build }) {
      state.installedScriptBuild = build;
    },
  },

  packageInstaller: {
    checkInstallPermission: async () => true,
    requestInstallPermission: async () => true,
    installApk: async (path) => void state.installedPackages.push(path),
  },

  webData: {
    async clear() {
      state.hasWebData = false;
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
  /** The player presses a notification while the application runs. */
  pressNotification(data: PushData) {
    for (const listener of [...state.openedListeners]) listener(data);
  },
  deliverPush(message: PushMessage) {
    for (const listener of [...state.pushListeners]) listener(message);
  },
  /** Listeners stay, because modules that subscribe when they load were loaded before the first test. */
  reset() {
    const listeners = Object.entries(state).filter(([name]) => name.endsWith('Listeners'));
    Object.assign(state, initialState(), Object.fromEntries(listeners));
    const fresh = createModules();
    for (const name of Object.keys(modules) as (keyof typeof modules)[])
      Object.assign(modules[name], fresh[name]);
  },
};
