import type { PhoneParts } from '../phone';
import { animations } from './animations';
import { device } from './device';
import { expo } from './expo';
import { network } from './network';
import { services } from './services';
import { storage } from './storage';
import { updates } from './updates';

type Method = (...args: unknown[]) => unknown;
type StandIn = Record<string, unknown>;

/** These have a spec, but a released application runs without them. */
const ABSENT = /^(DevSettings|NativePerformanceCxx|NativeIntersectionObserverCxx|NativeMutationObserverCxx)$/;

/**
 * Finds a native module by its name, as the application requests it. It consists of constants and methods. Methods
 * without a stand-in return what their spec allows: a promise with null, "no" to a callback, else nothing.
 */
export function createModules(phone: PhoneParts) {
  const { engine, specs, fail } = phone;
  const { own, later } = engine;
  const standIns: Record<string, StandIn> = Object.assign(
    {},
    ...[device, network, storage, expo, services, updates, animations].map((make) => make(phone)),
  );
  const found: Record<string, unknown> = createEngineModules(phone);

  /** Callbacks run later, never inside of the call. */
  const toCallback = (arg: unknown) =>
    typeof arg === 'function' ? (...answers: unknown[]) => later(arg as Method, 0, ...answers.map(own)) : arg;

  function call(module: string, name: string, args: unknown[]) {
    const fault = specs.judgeCall(module, name, args);
    if (fault) fail(new Error(fault));
    const given = args.map(toCallback);
    const method = standIns[module]?.[name] as Method | undefined;
    if (method) return own(method(...given));
    if (specs.isAsync(module, name)) return own(Promise.resolve(null));
    (given.find((arg) => typeof arg === 'function') as Method | undefined)?.(false);
    return undefined;
  }

  function createModule(module: string) {
    const standIn = standIns[module] ?? {};
    const constants = own(
      Object.fromEntries(Object.entries(standIn).filter(([, value]) => typeof value !== 'function')),
    ) as StandIn;
    const bind =
      (name: string) =>
      (...args: unknown[]) =>
        call(module, name, args);
    const methods = [...Object.keys(standIn), ...specs.listMethods(module)];
    const its: StandIn = {
      ...Object.fromEntries(methods.map((name) => [name, bind(name)])),
      getConstants: () => constants,
      ...constants,
    };
    if (specs.hasModule(module)) return its;
    // Without a spec each method returns nothing.
    const isMethod = (key: string | symbol): key is string => /^[a-z]/.test(String(key)) && key !== 'then';
    return new Proxy(its, { get: (_, key) => its[String(key)] ?? (isMethod(key) ? bind(key) : undefined) });
  }

  return (name: string) => {
    const exists = (name in standIns || specs.hasModule(name)) && !ABSENT.test(name);
    found[name] ??= exists ? createModule(name) : null;
    return found[name];
  };
}

/** Modules that share objects with the engine, without the bridge. */
const createEngineModules = ({ engine: { guard, later, clearTimer } }: PhoneParts) => ({
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  NativeMicrotasksCxx: { queueMicrotask: (callback: () => void) => queueMicrotask(guard(callback)) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (callback: (deadline: object) => void) =>
      later(() => callback({ didTimeout: false, timeRemaining: () => 40 }), 30),
    cancelIdleCallback: clearTimer,
  },
  NativeDOMCxx: {
    linkRootNode: (root: unknown) => ({ root }),
    measure: (_view: unknown, answer: Method) => answer(0, 0, 390, 100, 0, 0),
    measureInWindow: (_view: unknown, answer: Method) => answer(0, 0, 390, 100),
    measureLayout: (_view: unknown, _relative: unknown, _onError: Method, answer: Method) =>
      answer(0, 0, 390, 100),
  },
});
