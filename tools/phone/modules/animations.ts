import vm from 'node:vm';
import type { Engine, Global } from '../engine';
import type { PhoneParts } from '../phone';
import type { View } from '../screen';

const KINDS =
  'Undefined Boolean Number String BigInt Object Array Map Set Error RegExp Worklet HostObject Initializer ' +
  'NonWorkletFunction ArrayBuffer ArrayBufferView TurboModuleLike HostFunction Synchronizable';

type Callback = (...args: unknown[]) => unknown;
type Worklet = { __closure: object; __initData?: { code: string } };
/** Reanimated's LayoutAnimationType. */
const EXITING = 2;
type LayoutAnimation = { viewTag: number; type: number; config?: unknown };
type Shareable = { value: unknown; getSync?: () => unknown; getAsync?: () => Promise<unknown> };

const same = (value: unknown) => value;

/**
 * Worklets and Reanimated: JSIWorkletsModuleProxy.cpp and ReanimatedModuleProxy.cpp. A phone runs worklets in a second
 * engine and copies what they need; here they have a context of their own, and what is handed over stays what it is.
 */
export function animations({ engine: { global, own, guard, later }, onMotion, onExitAnimation }: PhoneParts) {
  const context = vm.createContext();
  const ui: Global = vm.runInContext('globalThis', context);
  const updates = { update() {}, flush() {} };
  Object.assign(ui, {
    global: ui,
    __RUNTIME_KIND: 2,
    _WORKLETS_BUNDLE_MODE_ENABLED: false,
    __customSerializationRegistry: [],
    UpdatePropsManager: updates,
    __nativeRequestAnimationFrame: global.requestAnimationFrame,
    _getAnimationTimestamp: () => performance.now(),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      later(() => (ui.__runTimeoutCallback as Callback)(id), delay),
    _createSerializableNull: () => null,
    ...Object.fromEntries(KINDS.split(' ').map((kind) => [`_createSerializable${kind}`, same])),
    _updateProps(changes: { shadowNodeWrapper: View }[]) {
      for (const { shadowNodeWrapper } of changes) onMotion(shadowNodeWrapper);
    },
    _maybeFlushUIUpdatesQueue() {},
    _measure: () => null,
    _scrollTo() {},
    _dispatchCommand() {},
  });

  /** A worklet travels as its source and the values around it. */
  function compile(worklet: Callback | Worklet) {
    if (typeof worklet === 'function' || !worklet.__initData) return worklet;
    const self = own({ __closure: worklet.__closure }) as { _recur: Callback };
    self._recur = vm.runInContext(`(${worklet.__initData.code})`, context).bind(self);
    return Object.assign(self._recur, worklet);
  }

  function createShareable(
    _runtime: unknown,
    initial: unknown,
    _isSync: boolean,
    decorate?: (shareable: Shareable) => Shareable,
  ) {
    const shareable = own({ isHost: true, __shareableRef: true, value: initial }) as Shareable;
    shareable.getSync = () => shareable.value;
    shareable.getAsync = async () => shareable.value;
    return decorate ? decorate(shareable) : shareable;
  }

  const worklets: Record<string | symbol, unknown> = {
    createSerializableNull: () => null,
    createSerializableWorklet: compile,
    createSerializableRegExp: (source: string, flags: string) => new RegExp(source, flags),
    createSerializableInitializer: (value: { __init?: Callback }) => (value.__init ? value.__init() : value),
    createShareable,
    scheduleOnUI: (jobs: (Callback | [Callback, unknown[]?])[]) =>
      later(() => {
        for (const job of jobs) typeof job === 'function' ? job() : job[0](...(job[1] ?? []));
      }),
    runOnUISync: (worklet: Callback) => guard(worklet)(),
    scheduleOnRN: (callback: Callback, args: unknown[] = []) => void later(callback, 0, ...args),
  };

  return {
    WorkletsModule: {
      installTurboModule() {
        ui.__workletsModuleProxy = new Proxy(worklets, { get: (target, key) => target[key] ?? same });
        global.__workletsModuleProxy = ui.__workletsModuleProxy;
        keepSharedValuesAtHome(global, own);
        return true;
      },
    },
    ReanimatedModule: {
      installTurboModule() {
        global.UpdatePropsManager = updates;
        const calls: Record<string | symbol, (batch: LayoutAnimation[]) => unknown> = {
          getStaticFeatureFlag: () => false,
          registerEventHandler: () => 1,
          configureLayoutAnimationBatch(batch) {
            for (const { viewTag, type, config } of batch)
              if (type === EXITING && config) onExitAnimation(viewTag);
          },
        };
        global.__reanimatedModuleProxy = new Proxy({}, { get: (_, key) => calls[key] ?? (() => {}) });
        return true;
      },
    },
  };
}

/**
 * The guest's side of a shared value would ask the other engine for it; here it reads the value's own home. What it sets
 * waits in line with all other work for that engine, as on a phone.
 */
function keepSharedValuesAtHome(global: Global, own: Engine['own']) {
  type Unpack = (runtime: unknown, home: Shareable, decorate: (guest: unknown) => unknown) => unknown;
  let unpack: Unpack;
  Object.defineProperty(global, '__shareableGuestUnpacker', {
    set: (given) => {
      unpack = given;
    },
    get: (): Unpack => (runtime, home, decorate) =>
      unpack(runtime, home, () => decorate(own({ getSync: () => home.value }))),
  });
}
