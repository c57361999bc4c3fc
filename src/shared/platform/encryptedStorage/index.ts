import { createMMKV } from 'react-native-mmkv';
import { attempt } from '../storage/attempt';
import type { EncryptedStorage } from './types';

export const encryptedStorage: EncryptedStorage = {
  open(name, key) {
    const store = createMMKV({ id: name, encryptionKey: key, encryptionType: 'AES-256' });
    return {
      getString: (entry) => store.getString(entry),
      set: (entry, value) => attempt(() => store.set(entry, value)),
      remove: (entry) => void attempt(() => store.remove(entry)),
      getAllKeys: () => store.getAllKeys(),
    };
  },
};
