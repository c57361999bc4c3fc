import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import vm from 'node:vm';
import type { ExpoConfig } from 'expo/config';
import { createEngine, type Engine } from './engine';
import { createModules } from './modules';
import { insetsOf, networkState } from './modules/device';
import { askSandbox } from './modules/network';
import { type Notification, type PushMessage, toNativeMessage } from './modules/services';
import { createData } from './modules/storage';
import { type NativeSpecs, readNativeSpecs, type System } from './nativeSpecs';
import { createScreen, listAll, type View } from './screen';

export type { System } from './nativeSpecs';

/** The settings inside a package. */
export type PackedConfig = ExpoConfig & { extra: { applicationId: string } };

/** The application's package, and the phone that it is installed on. */
type Installed = {
  system: System;
  config: PackedConfig;
  hasFirebase: boolean;
  /** The player's language and country. */
  locale: string;
  /** What the sandbox knows the phone by. */
  client: string;
};

/** What stand-ins of native modules work with. */
export type PhoneParts = Installed & {
  engine: Engine;
  specs: NativeSpecs;
  /** What stays when the application is closed. */
  data: ReturnType<typeof createData>;
  radio: { isOn: boolean };
  notifications: Notification[];
  /** Builds of script bundles that the updater has got. */
  installedScripts: number[];
  emit(event: string, payload?: unknown): void;
  /** The system opens something over the application. */
  present(what: string): void;
  fail(error: Error): void;
  onException(exception: { message: string }): void;
  openUrl(url: string): void;
  /** Called at each frame of an animation. */
  onMotion(view: View): void;
  /** A view will be animated when it is removed, and is taken off the screen after that. */
  onExitAnimation(tag: number): void;
};

/** react-native-gesture-handler asks the older architecture first, see its createHandler.tsx. */
const HARMLESS = /getViewManagerConfig\('getConstants'\)' is not available/;

const once = <Result>(read: (system: System) => Result) => {
  const known = new Map<System, Result>();
  return (system: System) => {
    const result = known.get(system) ?? read(system);
    known.set(system, result);
    return result;
  };
};

const specsOf = once(readNativeSpecs);

/** What `npm test -- phones` has exported last. */
export function findBundle(system: System): string {
  const folder = `dist/phones/_expo/static/js/${system}`;
  return join(folder, readdirSync(folder)[0] ?? '');
}

const scriptOf = once(
  (system) => new vm.Script(readFileSync(findBundle(system), 'utf8'), { filename: `${system}.js` }),
);

const judgeNothing = { judgeCall: () => undefined, judgeView: () => undefined };

/**
 * A phone with the application on it. For a measurement, `onPicture` hears of each new picture, and nothing is judged: that
 * takes longer than the application itself.
 */
export function createPhone(installed: Installed, onPicture?: (list: () => View[]) => void) {
  const { system, config, client } = installed;
  const specs = { ...specsOf(system), ...(onPicture && judgeNothing) };
  const data = createData();
  const radio = { isOn: true };
  const notifications: Notification[] = [];
  const installedScripts: number[] = [];
  const presented: string[] = [];
  const faults: Error[] = [];
  const moving = new Set<View>();

  const fail = ({ message, stack }: Error) =>
    void faults.push(Object.assign(new Error(message), { stack: stack ?? message }));
  /** What React Native reports itself, what an error boundary catches too. */
  const onException = ({ message }: { message: string }) => {
    if (!HARMLESS.test(message)) fail(new Error(message));
  };

  function start() {
    const engine = createEngine(fail);
    // biome-ignore lint/suspicious/noExplicitAny: React Native's own modules, by their names
    const callables: Record<string, () => any> = {};
    const emit = (event: string, payload?: unknown) =>
      engine.guard(() => callables.RCTDeviceEventEmitter?.().emit(event, engine.own(payload)))();
    const judgeView = (view: string, props: View['props']) => {
      const fault = specs.judgeView(view, props);
      if (fault) fail(new Error(fault));
    };
    const screen = createScreen(engine, judgeView, () => {
      if (onPicture) onPicture(screen.list);
      else if (/something went wrong/i.test(textOf(screen.list()))) fail(new Error('“Something went wrong”'));
    });
    const findModule = createModules({
      ...installed,
      engine,
      specs,
      data,
      radio,
      notifications,
      installedScripts,
      emit,
      present(what) {
        // Dialogs of iPhones lie in a layer above it. One that closes now is gone by then.
        const isDialog = ({ name, props }: View) =>
          name === 'RNSFullWindowOverlay' && props.accessibilityContainerViewIsModal !== false;
        engine.later(() => {
          if (screen.list().some(isDialog)) fail(new Error(`A dialog covers ${what}`));
          else presented.push(what);
        }, 300);
      },
      fail,
      onException,
      // The system hands the application its own links, others leave it.
      openUrl: (url) =>
        void (url.startsWith(`${config.scheme}:`) && engine.later(() => emit('url', { url }))),
      onMotion: (view) => void moving.add(view),
      onExitAnimation(tag) {
        const layers = screen.list().filter(({ name }) => name === 'RNSFullWindowOverlay');
        if (layers.flatMap((layer) => listAll(layer)).some((view) => view.tag === tag))
          fail(new Error('A layer above an iPhone’s window takes touches until something in it has faded'));
      },
    });
    Object.assign(engine.global, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, create: () => unknown) => {
        callables[name] = create;
      },
      __turboModuleProxy: findModule,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
      nativeFabricUIManager: screen.manager,
      nativeRuntimeScheduler: createScheduler(engine),
    });
    engine.run(scriptOf(system));
    const applications = callables.AppRegistry?.();
    const name = applications.getAppKeys().find((key: string) => key !== 'LogBox');
    applications.runApplication(name, { rootTag: 1, initialProps: {}, fabric: true });
    return { engine, screen, emit };
  }
  let running = start();

  function throwFaults() {
    const found = faults.splice(0);
    const messages = new Set(found.map(({ message }) => message));
    if (found.length > 0) throw new Error([...messages].join('\n'), { cause: found.at(-1) });
  }

  /** Waits as long as a player would, or until something fails. */
  async function until<Found>(find: () => Found, what: string): Promise<NonNullable<Found>> {
    for (const end = Date.now() + 45_000; Date.now() < end; await sleep(50)) {
      throwFaults();
      const found = find();
      if (found) return found;
    }
    const ids = new Set(list().flatMap(({ props }) => props.testID ?? []));
    throw new Error(`${what} did not come. There is “${text()}”, with the parts ${[...ids].join(' ')}`);
  }
  /** The next press is meant for what the application shows then. */
  const letAnswer = () => sleep(150);
  const list = () => running.screen.list();
  const text = () => textOf(list());
  const send = (view: View, event: string, payload?: object) => running.screen.send(view, event, payload);
  const part = (id: string) =>
    until(
      () => list().findLast(({ props }) => props.testID === id && !props.accessibilityState?.disabled),
      `“${id}”`,
    );

  return {
    notifications,
    installedScripts,
    presented,
    list,
    text,
    until,
    /** A part of the screen by its test id, once it is there and enabled. */
    part,
    see: (wanted: string) => until(() => text().includes(wanted), `“${wanted}”`),
    /** How many parts with this test id are being animated, also on covered screens. */
    async countMoving(id: string) {
      moving.clear();
      await sleep(200);
      return [...moving].filter(({ props }) => props.testID === id).length;
    },
    async press(id: string) {
      send(await part(id), 'topClick');
      await letAnswer();
    },
    async type(id: string, letters: string) {
      const field = listAll(await part(id)).find(({ name }) => /TextInput/.test(name));
      if (!field) throw new Error(`nobody can type into “${id}”`);
      send(field, 'topFocus');
      send(field, 'topChange', { text: letters, eventCount: 1 });
      // Hints may show beside the field until he leaves it.
      await letAnswer();
      send(field, 'topBlur');
    },
    /**
     * The space between a title and the status bar, or the upper edge of an iPhone's sheet, which begins below that.
     * Negative under the status bar.
     */
    async spaceAbove(title: string) {
      const isIt = (view: View) => view.props.role === 'heading' && textOf(listAll(view)) === title;
      const found = await until(() => list().findLast(isIt), `the title “${title}”`);
      const around = list().filter((view) => listAll(view).includes(found));
      // RNSScreen.mm: these are sheets, other modal screens cover the whole window.
      const modal = around.findLastIndex(({ name }) => name === 'RNSModalScreen');
      const isInSheet = /^(modal|pageSheet|formSheet)$/.test(around[modal]?.props.stackPresentation);
      const paddings = around
        .slice(modal + 1)
        .map(({ props }) => props.paddingTop ?? props.paddingVertical ?? props.padding ?? 0);
      return paddings.reduce((sum, padding) => sum + padding, isInSheet ? 0 : -insetsOf(system).top);
    },
    /** Opens a link of the application, such as `menu/profile`. */
    open(place: string) {
      running.emit('url', { url: `${config.scheme}://${place}` });
      return letAnswer();
    },
    setAirplaneMode(isOn: boolean) {
      radio.isOn = !isOn;
      running.emit('netInfo.networkStatusDidChange', networkState(radio.isOn));
    },
    /** The player looks at another application, or comes back. */
    setOpen(isOpen: boolean) {
      running.emit('appStateDidChange', { app_state: isOpen ? 'active' : 'background' });
      return letAnswer();
    },
    /**
     * The player is in another application for some minutes, in which the server answers. Timers stand still meanwhile;
     * an iPhone also keeps back what arrives.
     */
    async stayAway(minutes: number) {
      running.emit('appStateDidChange', { app_state: 'background' });
      running.engine.sleep(system === 'ios');
      await sleep(4_000);
      running.engine.wake(minutes * 60_000);
      running.emit('appStateDidChange', { app_state: 'active' });
      await letAnswer();
    },
    /** An iPhone's swipe from the edge: the screen has closed when the application hears of it. */
    swipeBack() {
      const screensOf = ({ children }: View) =>
        children.filter(({ name }) => /^RNS(Modal)?Screen$/.test(name));
      const stack = list().findLast((view) => view.name === 'RNSScreenStack' && screensOf(view).length > 1);
      const top = stack && screensOf(stack).at(-1);
      if (top) send(top, 'topDismissed', { dismissCount: 1 });
      return letAnswer();
    },
    /** Android's back button: an open dialog handles it, else the application. */
    goBack() {
      const dialog = list().findLast(({ name }) => /ModalHostView/.test(name));
      if (dialog) send(dialog, 'topRequestClose');
      else running.emit('hardwareBackPress');
      return letAnswer();
    },
    /** The system closes the application, the player starts it again. */
    restart() {
      running.engine.stop();
      running = start();
    },
    /** The end of a road, which fails when the phone does. */
    stop() {
      running.engine.stop();
      throwFaults();
    },

    receivePush: (message: PushMessage) =>
      running.emit('rnfb_messaging_message_received', toNativeMessage(system, message)),
    pressNotification: (notification: Notification) =>
      running.emit('app.notifee.notification-event', {
        type: 1,
        detail: { notification, pressAction: { id: 'default' } },
      }),

    /**
     * Presses a link on the page inside a web view, which asks the application first and follows the server's
     * redirects.
     */
    async pressOnPage(link: string) {
      const findPage = () => list().find(({ name }) => name === 'RNCWebView');
      const { uri } = (await until(findPage, 'a page')).props.newSource;
      const html = await (await askSandbox(uri, client)).text();
      const [, found = ''] = html.match(new RegExp(`id="${link}" href="([^"]*)"`)) ?? [];
      let url: string | undefined = found.replaceAll('&amp;', '&');
      for (let page = findPage(); url && page; page = findPage()) {
        const event = {
          url,
          title: '',
          loading: true,
          canGoBack: true,
          canGoForward: false,
          lockIdentifier: 1,
        };
        send(page, 'topShouldStartLoadWithRequest', { ...event, navigationType: 'click', isTopFrame: true });
        // The page leads back to the site at the address that the application knows.
        const headers = { 'x-forwarded-proto': 'http' };
        const answer: Response = await askSandbox(url, client, { redirect: 'manual', headers });
        const next = answer.headers.get('location');
        url = next ? new URL(next, url).href : undefined;
      }
    },
  };
}

export type Phone = ReturnType<typeof createPhone>;

/** A page inside a web view says its address, or its markup when it has none. */
const textOf = (views: View[]) =>
  views
    .map(({ props }) => props.newSource?.uri ?? props.newSource?.html ?? props.text)
    .filter(Boolean)
    .join(' ')
    .replace(/\s+/g, ' ');

type Task = { run: (didTimeout: boolean) => unknown; isCancelled?: boolean };

/** React's own queue, RuntimeSchedulerBinding.cpp: a task that is not done answers its continuation. */
function createScheduler({ later }: Engine) {
  const schedule = (task: Task) => {
    later(() => {
      const rest = !task.isCancelled && task.run(false);
      if (typeof rest === 'function') schedule(Object.assign(task, { run: rest }));
    }, 0);
    return task;
  };
  return {
    unstable_scheduleCallback: (_priority: number, run: Task['run']) => schedule({ run }),
    unstable_cancelCallback: (task: Task) => {
      task.isCancelled = true;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
