import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

/** Hermes' string table, which names each property of its built-in objects. */
const HERMES_NAMES = readFileSync(join(__dirname, 'hermes-names.txt'), 'utf8').split(/\s+/);

export type Global = typeof globalThis & Record<string, unknown>;
type Callback<Args extends unknown[]> = (...args: Args) => unknown;

/**
 * A JavaScript context with exactly the features of the phone's engine: Hermes' built-in objects, and what React
 * Native adds to them. `onError` is called with what the application throws in a callback.
 */
export function createEngine(onError: (error: Error) => void) {
  const context = vm.createContext();
  const global: Global = vm.runInContext('globalThis', context);
  // The compiler of these tools adds calls of a helper that the engine lacks.
  vm.runInContext(`((__name) => ${removeWhatHermesLacks})((value) => value)`, context)(HERMES_NAMES);

  let isStopped = false;
  const guard =
    <Args extends unknown[]>(callback: Callback<Args>) =>
    (...args: Args) => {
      if (isStopped) return;
      try {
        return callback(...args);
      } catch (error) {
        onError(error as Error);
      }
    };

  const timers = new Set<number>();
  const starting =
    (start: typeof setTimeout | typeof setInterval) =>
    <Args extends unknown[]>(callback: Callback<Args>, delay?: number, ...args: Args) => {
      const timer = Number(start(guard(callback), delay, ...args));
      timers.add(timer);
      return timer;
    };
  const later = starting(setTimeout);

  Object.assign(global, {
    setTimeout: later,
    setInterval: starting(setInterval),
    setImmediate: <Args extends unknown[]>(callback: Callback<Args>, ...args: Args) =>
      later(callback, 0, ...args),
    clearTimeout,
    clearInterval: clearTimeout,
    clearImmediate: clearTimeout,
    requestAnimationFrame: (callback: Callback<[number]>) => later(() => callback(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    queueMicrotask: (callback: Callback<[]>) => queueMicrotask(guard(callback)),
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook() {},
    atob: (text: string) => Buffer.from(text, 'base64').toString('latin1'),
    btoa: (text: string) => Buffer.from(text, 'latin1').toString('base64'),
    TextEncoder: class {
      encode = (text = '') => global.Uint8Array.from(Buffer.from(text));
    },
    HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true, hasToStringBug: () => false },
  });

  /**
   * Values from the system must be created with the context's own objects: an array of another context is not an
   * array to it.
   */
  const own = (value: unknown): unknown => {
    if (value instanceof Promise)
      return new global.Promise((resolve, reject) => {
        value.then(
          (answer) => resolve(own(answer)),
          ({ message, code }) => reject(Object.assign(new global.Error(message), { code })),
        );
      });
    if (Array.isArray(value)) return global.Array.from(value, own);
    if (value && Object.getPrototypeOf(value) === Object.prototype)
      return global.Object.fromEntries(Object.entries(value).map(([key, item]) => [key, own(item)]));
    return value;
  };

  return {
    global,
    own,
    guard,
    later,
    run: (script: vm.Script) => script.runInContext(context),
    stop() {
      isStopped = true;
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

export type Engine = ReturnType<typeof createEngine>;

/** Runs inside the engine. */
function removeWhatHermesLacks(names: string[]) {
  const known = new Set(names);
  const clean = (object: object) => {
    // RegExp.$1 and its like are known to both engines.
    for (const key of Object.getOwnPropertyNames(object))
      if (!known.has(key) && /^[a-z_]/i.test(key)) Reflect.deleteProperty(object, key);
  };
  const listOf = (object: object) =>
    Object.getOwnPropertyNames(object).map((name) => Reflect.get(object, name));
  clean(globalThis);
  for (const object of [...listOf(globalThis), ...listOf(Intl)]) {
    if (!object || object === globalThis || !/function|object/.test(typeof object)) continue;
    clean(object);
    if (object.prototype) clean(object.prototype);
  }
}
