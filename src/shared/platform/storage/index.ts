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
  // iOS may start the application before the phone is first unlocked, when nothing can be read and the store seems
  // empty.
  startedEmpty: store.getAllKeys().length === 0 && lifecycle.current() !== 'background',
};
