import type { PhoneParts } from '../phone';

type Value = string | number | boolean;
type Options = { service: string };

/** What stays on the phone when the application is closed. */
export const createData = () => ({
  secrets: new Map<string, object>(),
  stores: new Map<string, Map<string, Value>>(),
});

/** The keychain (KeychainModule.kt, RNKeychainManager.mm) and the key-value stores (HybridMMKV.cpp). */
export const storage = ({ engine, data: { secrets, stores } }: PhoneParts) => ({
  RNKeychainManager: {
    getGenericPasswordForOptions: async ({ service }: Options) => secrets.get(service) ?? false,
    async setGenericPasswordForOptions({ service }: Options, username: string, password: string) {
      secrets.set(service, { service, username, password, storage: 'keychain' });
      return { service, storage: 'keychain' };
    },
    resetGenericPasswordForOptions: async ({ service }: Options) => secrets.delete(service),
  },
  NitroModules: {
    install() {
      const hybridObjects: Record<string, object> = {
        MMKVFactory: {
          defaultMMKVInstanceId: 'mmkv.default',
          initializeMMKV() {},
          createMMKV(options: { id: string; encryptionKey?: string; encryptionType?: string }) {
            const { id, encryptionKey = '', encryptionType } = options;
            const longest = encryptionType === 'AES-256' ? 32 : 16;
            if (Buffer.byteLength(encryptionKey) > longest)
              throw new Error(`encryptionKey cannot be longer than ${longest} bytes`);
            const entries = stores.get(id) ?? new Map<string, Value>();
            stores.set(id, entries);
            return { id, ...createStore(entries, engine.own) };
          },
          deleteMMKV: (id: string) => stores.delete(id),
          existsMMKV: (id: string) => stores.has(id),
        },
        MMKVPlatformContext: { getBaseDirectory: () => '/mmkv', getAppGroupDirectory: () => undefined },
      };
      engine.global.NitroModulesProxy = {
        createHybridObject: (name: string) => hybridObjects[name],
        hasHybridObject: (name: string) => name in hybridObjects,
      };
    },
  },
});

function createStore(entries: Map<string, Value>, own: (value: unknown) => unknown) {
  const readAs = (type: string) => (key: string) => {
    const value = entries.get(key);
    return typeof value === type ? value : undefined;
  };
  return {
    set(key: string, value: Value) {
      if (!key || !/string|number|boolean/.test(typeof value))
        throw new Error(`MMKV takes no ${typeof value} for the key "${key}"`);
      entries.set(key, value);
    },
    getString: readAs('string'),
    getNumber: readAs('number'),
    getBoolean: readAs('boolean'),
    contains: (key: string) => entries.has(key),
    remove: (key: string) => entries.delete(key),
    getAllKeys: () => own([...entries.keys()]),
    clearAll: () => entries.clear(),
    addOnValueChangedListener: () => ({ remove() {} }),
    checkContentChanged() {},
  };
}
