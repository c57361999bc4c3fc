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
  const runInside = <Value>(run: (value: Value) => void, value: Value) =>
    // The compiler of these tools adds calls of a helper that the engine lacks.
    vm.runInContext(`((__name) => ${run})((value) => value)`, context)(value);
  runInside(removeWhatHermesLacks, HERMES_NAMES);
  runInside(replaceClock, () => now());

  let isStopped = false;
  let isAsleep = false;
  /** What a frozen application hears of when it wakes up. */
  let missed: (() => void)[] | undefined;
  const guard =
    <Args extends unknown[]>(callback: Callback<Args>) =>
    (...args: Args) => {
      if (isStopped) return;
      if (missed) return void missed.push(() => guard(callback)(...args));
      try {
        return callback(...args);
      } catch (error) {
        onError(error as Error);
      }
    };

  let slept = 0;
  const now = () => Date.now() + slept;
  const timers = new Map<number, Timer>();
  let lastTimer = 0;
  function fire(id: number, timer: Timer) {
    if (timer.every === undefined) timers.delete(id);
    else timer.due = now() + timer.every;
    guard(timer.run)();
    if (timers.has(id) && !isAsleep) arm(id, timer);
  }
  const arm = (id: number, timer: Timer) => {
    clearTimeout(timer.handle);
    timer.handle = setTimeout(() => fire(id, timer), timer.due - now());
  };
  const starting =
    (isRepeated: boolean) =>
    <Args extends unknown[]>(callback: Callback<Args>, delay = 0, ...args: Args) => {
      lastTimer += 1;
      const timer: Timer = { run: () => callback(...args), due: now() + delay };
      if (isRepeated) timer.every = Math.max(delay, 1);
      timers.set(lastTimer, timer);
      if (!isAsleep || delay === 0) arm(lastTimer, timer);
      return lastTimer;
    };
  const clearTimer = (id: number) => {
    clearTimeout(timers.get(id)?.handle);
    timers.delete(id);
  };
  const later = starting(false);

  Object.assign(global, {
    setTimeout: later,
    setInterval: starting(true),
    setImmediate: <Args extends unknown[]>(callback: Callback<Args>, ...args: Args) =>
      later(callback, 0, ...args),
    clearTimeout: clearTimer,
    clearInterval: clearTimer,
    clearImmediate: clearTimer,
    requestAnimationFrame: (callback: Callback<[number]>) => later(() => callback(performance.now()), 16),
    cancelAnimationFrame: clearTimer,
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
    clearTimer,
    /** No timer fires, and in a frozen application nothing happens at all. */
    sleep(isFrozen: boolean) {
      isAsleep = true;
      if (isFrozen) missed = [];
      for (const { handle } of timers.values()) clearTimeout(handle);
    },
    /** What was due meanwhile happens now, all at once. */
    wake(after: number) {
      const received = missed ?? [];
      missed = undefined;
      isAsleep = false;
      slept += after;
      const due = [...timers].sort(([, one], [, other]) => one.due - other.due);
      for (const [id, timer] of due) if (timers.has(id)) arm(id, timer);
      for (const receive of received) receive();
    },
    run: (script: vm.Script) => script.runInContext(context),
    stop() {
      isStopped = true;
      for (const id of timers.keys()) clearTimer(id);
    },
  };
}

type Timer = { run: () => void; due: number; every?: number; handle?: NodeJS.Timeout };

export type Engine = ReturnType<typeof createEngine>;

/** Runs inside the engine: a phone that has slept knows the time. */
function replaceClock(now: () => number) {
  const SystemDate = Date;
  globalThis.Date = new Proxy(SystemDate, {
    construct: (date, args, target) => Reflect.construct(date, args.length > 0 ? args : [now()], target),
    get: (date, key) => (key === 'now' ? now : Reflect.get(date, key)),
  });
}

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
