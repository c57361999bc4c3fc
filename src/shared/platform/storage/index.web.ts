import { attempt } from './attempt';
import type { Storage } from './types';

// The browser's storage holds strings only, so values are stored as JSON to keep their type.
const PREFIX = 'mobile:';

function read(key: string): unknown {
  const text = localStorage.getItem(PREFIX + key);
  if (text === null) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const getAllKeys = () =>
  Object.keys(localStorage).flatMap((key) => (key.startsWith(PREFIX) ? [key.slice(PREFIX.length)] : []));

export const storage: Storage = {
  getString(key) {
    const value = read(key);
    return typeof value === 'string' ? value : undefined;
  },
  getNumber(key) {
    const value = read(key);
    return typeof value === 'number' ? value : undefined;
  },
  getBoolean(key) {
    const value = read(key);
    return typeof value === 'boolean' ? value : undefined;
  },
  set: (key, value) => attempt(() => localStorage.setItem(PREFIX + key, JSON.stringify(value))),
  remove: (key) => localStorage.removeItem(PREFIX + key),
  getAllKeys,
  startedEmpty: getAllKeys().length === 0,
};
