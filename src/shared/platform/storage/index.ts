import { createMMKV } from 'react-native-mmkv';
import { lifecycle } from '../lifecycle';
import { attempt } from './attempt';
import type { Storage } from './types';

const store = createMMKV();

export const storage: Storage = {
  getString: (key) => store.getString(key),
  getNumber: (key) => store.getNumber(key),
  getBoolean: (key) => store.getBoolean(key),
  set: (key, value) => attempt(() => store.set(key, value)),
  remove: (key) => void attempt(() => store.remove(key)),
  getAllKeys: () => store.getAllKeys(),
  // An iPhone may start the application behind its first lock screen, where nothing can be read and all looks empty.
  startedEmpty: store.getAllKeys().length === 0 && lifecycle.current() !== 'background',
};
