import { EventEmitter as Emitter } from 'node:events';
import type { PhoneParts } from '../phone';

const ROBOTO = ['Regular', 'Medium', 'Bold', 'Italic', 'BoldItalic'].map((face) => `Roboto-${face}`);

/** EventEmitter.cpp, NativeModule.cpp and SharedObject.cpp of expo-modules-core. */
class EventEmitter {
  private events = new Emitter();
  addListener(event: string, listener: () => void) {
    this.events.on(event, listener);
    return { remove: () => this.events.off(event, listener) };
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Expo's modules do not come over React Native's bridge but lie in an object of their own, `expo.modules`. */
export function expo({ system, engine, config, present }: PhoneParts) {
  const modules: Record<string, Record<string, unknown>> = {
    ExponentConstants: {
      manifest: JSON.stringify(config),
      executionEnvironment: 'bare',
      statusBarHeight: 24,
    },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoFontLoader: { getLoadedFonts: () => ROBOTO },
    ExpoTrackingTransparency: { requestPermissionsAsync: async () => ({ status: 'granted', granted: true }) },
    ExpoClipboard: {},
    ExpoSharing: { shareAsync: async () => present('the share sheet') },
    ExpoSplashScreen: {},
    ExpoSystemUI: {},
    ExpoVideo: {},
    WebDataModule: {},
    ...(system === 'ios' ? { ExpoMediaLibrary: {} } : { ApkInstallerModule: {} }),
  };

  /** Methods that are not given answer nothing, classes are empty. */
  const createModule = (given: Record<string, unknown>) =>
    new Proxy(new NativeModule(), {
      get(target, key) {
        if (key in target || typeof key !== 'string' || key === 'then') return Reflect.get(target, key);
        if (given[key] && typeof given[key] !== 'function') return given[key];
        if (/^[A-Z]/.test(key)) return class extends SharedObject {};
        const method = given[key] ?? (key.endsWith('Async') ? async () => undefined : () => undefined);
        return (...args: unknown[]) => engine.own((method as (...args: unknown[]) => unknown)(...args));
      },
    });

  return {
    ExpoModulesCore: {
      installModules() {
        const installed = Object.entries(modules).map(([name, given]) => [name, createModule(given)]);
        const core = {
          EventEmitter,
          NativeModule,
          SharedObject,
          SharedRef,
          modules: Object.fromEntries(installed),
          getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
          installOnUIRuntime() {},
        };
        Object.assign(engine.global, { expo: core });
        return true;
      },
    },
  };
}
